import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SummaryPage() {
  return <UnbuiltPage title="Rangkuman" />
}
