import { ReloadNotice } from '@/shell/ReloadNotice'
import { Cover } from '../../render/embeds/Cover'

/** Covers a page that failed to load, mostly because the phone is offline. */
export const FailedPage = ({ onRetry }: { onRetry: () => void }) => (
  <Cover backgroundColorScheme="primary">
    <ReloadNotice title="Gagal memuat halaman" onRetry={onRetry} />
  </Cover>
)
