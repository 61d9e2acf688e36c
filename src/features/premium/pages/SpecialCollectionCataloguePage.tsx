import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SpecialCollectionCataloguePage() {
  return <UnbuiltPage title="Koleksi" />
}
