import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function CollectionTopicPage() {
  return <UnbuiltPage title="Koleksi" />
}
