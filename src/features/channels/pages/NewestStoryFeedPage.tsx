import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function NewestStoryFeedPage() {
  return <UnbuiltPage title="Terbaru" />
}
