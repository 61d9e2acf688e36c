import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function HistoryPage() {
  return <UnbuiltPage title="Histori" />
}
