import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SearchPage() {
  return <UnbuiltPage title="Cari" />
}
