import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LorvantaPlusDetailPage() {
  return <UnbuiltPage title="lorvantaPLUS" />
}
