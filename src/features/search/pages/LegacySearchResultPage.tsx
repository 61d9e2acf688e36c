import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LegacySearchResultPage() {
  return <UnbuiltPage title="Hasil pencarian" />
}
