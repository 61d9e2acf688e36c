import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function TopicDetailPage() {
  return <UnbuiltPage title="Topik" />
}
