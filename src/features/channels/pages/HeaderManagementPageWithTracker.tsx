import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function HeaderManagementPageWithTracker() {
  return <UnbuiltPage title="Channel Manager" />
}
