import { NotFoundState } from '@/shell/InvariantView'
import { RetryButton } from '@/shell/RetryButton'
import { View } from '@/uikit'

interface Props {
  loading: boolean
  handleRetry: () => void
}

export const DigestErrorView = ({ loading, handleRetry }: Props) => (
  <NotFoundState>
    <View marginTop={16}>
      <RetryButton round loading={loading} onRetry={handleRetry} />
    </View>
  </NotFoundState>
)
