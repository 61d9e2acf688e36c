import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LorvantaPlusCategoryPage() {
  return <UnbuiltPage title="lorvantaPLUS" />
}
