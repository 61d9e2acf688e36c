import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function AudioStoryDetailPage() {
  return <UnbuiltPage title="Audio Story" />
}
