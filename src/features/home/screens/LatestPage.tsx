import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LatestPage() {
  return <UnbuiltPage title="Terbaru" />
}
