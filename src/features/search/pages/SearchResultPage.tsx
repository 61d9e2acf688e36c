import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SearchResultPage() {
  return <UnbuiltPage title="Hasil pencarian" />
}
