import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function RunningNewsDetailPage() {
  return <UnbuiltPage title="Breaking news" />
}
