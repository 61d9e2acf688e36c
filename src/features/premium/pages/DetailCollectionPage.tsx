import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailCollectionPage() {
  return <UnbuiltPage title="Koleksi" />
}
