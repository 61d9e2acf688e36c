import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MinistryReportAboutPage() {
  return <UnbuiltPage title="About" />
}
