import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ProfileFollowPage() {
  return <UnbuiltPage title="Pengikut" />
}
