import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DownloadTNCAgreementPage() {
  return <UnbuiltPage title="Unduh persetujuan" />
}
