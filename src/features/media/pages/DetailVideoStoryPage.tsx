import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailVideoStoryPage() {
  return <UnbuiltPage title="Video Story" />
}
