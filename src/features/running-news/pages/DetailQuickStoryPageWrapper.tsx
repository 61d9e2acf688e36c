import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailQuickStoryPageWrapper() {
  return <UnbuiltPage title="Berita singkat" />
}
