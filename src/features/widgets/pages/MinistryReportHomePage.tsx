import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MinistryReportHomePage() {
  return <UnbuiltPage title="Zudod Ozirozi" />
}
