import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SelectChannelPage() {
  return <UnbuiltPage title="Channel" />
}
