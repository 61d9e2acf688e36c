import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ChannelDetailPage() {
  return <UnbuiltPage title="Kanal" />
}
