import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailStoryPage() {
  return <UnbuiltPage title="Berita" />
}
