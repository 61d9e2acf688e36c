import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function RamadhanDetailPage() {
  return <UnbuiltPage title="Jadwal Imsakiyah" />
}
