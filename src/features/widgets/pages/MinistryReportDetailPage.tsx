import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MinistryReportDetailPage() {
  return <UnbuiltPage title="Detail Rapor" />
}
