import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SummarySocialPage() {
  return <UnbuiltPage title="Summary Social" />
}
