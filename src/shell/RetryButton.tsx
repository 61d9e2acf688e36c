import { Button } from '@/uikit'
import { t } from './texts'

interface Props {
  onRetry: () => void
  /** Whether the retry is running. */
  loading?: boolean
  round?: boolean
}

export const RetryButton = ({ onRetry, loading, round }: Props) => (
  <Button variant="primary" round={round} disabled={loading} onClick={onRetry}>
    {loading ? t('common:loading', 'Sedang memuat') : t('common:try-reloading', 'Coba muat ulang')}
  </Button>
)
