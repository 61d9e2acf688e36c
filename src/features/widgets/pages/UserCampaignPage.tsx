import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserCampaignPage() {
  return <UnbuiltPage title="Peringkat Penulis" />
}
