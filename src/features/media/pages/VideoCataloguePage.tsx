import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function VideoCataloguePage() {
  return <UnbuiltPage title="Video Story" />
}
