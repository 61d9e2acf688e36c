import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserCampaignDetailPage() {
  return <UnbuiltPage title="Peringkat Penulis" />
}
