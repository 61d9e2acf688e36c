/*
 * Tells an empty feed from a failed one by `hasFailed` of the surrounding `FeedContext`. Both
 * views offer a retry through the same `refetch`, so the component needs a provider for its button
 * to do anything; the default `refetch` is empty.
 */
import { use } from 'react'
import { InvariantView } from '@/shell/InvariantView'
import { ServerDown } from '@/shell/ServerDown'
import { Button, View } from '@/uikit2'
import { FeedContext } from './FeedContext'

interface Props {
  type?: 'no-content' | 'error-page'
  title?: string
  description?: string
}

/** Rendered in place of an empty feed. After a failed query it shows `ServerDown` instead of the texts. */
export function EmptyFeed({
  type = 'no-content',
  title = 'Oops! Belum ada konten terbaru',
  description = 'Tenang, konten terbaru akan segera hadir. Muat ulang untuk bisa jelajahi konten terbaru.',
}: Props) {
  // `hasFailed` is optional, and undefined leads to the texts.
  const { refetch, hasFailed } = use(FeedContext)
  if (hasFailed) return <ServerDown onRetry={refetch} />
  return (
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
}
