import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ReportSuccessPage() {
  return <UnbuiltPage title="Laporan diterima" />
}
