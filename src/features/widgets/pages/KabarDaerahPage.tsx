import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function KabarDaerahPage() {
  return <UnbuiltPage title="Kabar Daerah" />
}
