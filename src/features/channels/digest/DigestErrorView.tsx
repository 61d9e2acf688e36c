import { type DataError, isNotFound } from '@/core/data/errors'
import { NotFoundState } from '@/shell/InvariantView'
import { RetryButton } from '@/shell/RetryButton'
import { ServerDown } from '@/shell/ServerDown'
import { View } from '@/uikit'

interface Props {
  error: DataError
  loading: boolean
  handleRetry: () => void
}

export function DigestErrorView({ error, loading, handleRetry }: Props) {
  if (!isNotFound(error)) return <ServerDown loading={loading} onRetry={handleRetry} />
  return (
    <NotFoundState>
      <View marginTop={16}>
        <RetryButton round loading={loading} onRetry={handleRetry} />
      </View>
    </NotFoundState>
  )
}
