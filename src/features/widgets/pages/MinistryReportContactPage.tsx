import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MinistryReportContactPage() {
  return <UnbuiltPage title="Contact" />
}
