import { InvariantView } from '@/shell/InvariantView'
import { Button, View } from '@/uikit2'

interface Props {
  type?: 'no-content' | 'error-page'
  title?: string
  description?: string
  refetch: () => void
}

/** What a feed shows when it has nothing to show. */
export const EmptyFeed = ({
  type = 'no-content',
  title = 'Oops! Belum ada konten terbaru',
  description = 'Tenang, konten terbaru akan segera hadir. Muat ulang untuk bisa jelajahi konten terbaru.',
  refetch,
}: Props) => (
  <View padding={20}>
    <InvariantView type={type} title={title} description={description}>
      <View padding={20}>
        <Button variant="primary" onClick={refetch}>
          Muat ulang
        </Button>
      </View>
    </InvariantView>
  </View>
)
