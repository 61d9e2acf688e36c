import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function AudioStoryPage() {
  return <UnbuiltPage title="Audio Story" />
}
