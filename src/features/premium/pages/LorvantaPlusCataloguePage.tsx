import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LorvantaPlusCataloguePage() {
  return <UnbuiltPage title="lorvantaPLUS" />
}
