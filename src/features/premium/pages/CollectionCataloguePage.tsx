import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function CollectionCataloguePage() {
  return <UnbuiltPage title="lorvantaPLUS" />
}
