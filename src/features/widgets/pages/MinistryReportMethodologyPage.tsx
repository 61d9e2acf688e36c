import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MinistryReportMethodologyPage() {
  return <UnbuiltPage title="Methodology" />
}
