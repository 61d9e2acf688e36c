import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailStoryPageWrapper() {
  return <UnbuiltPage title="Berita" />
}
