import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function LegacyMenuPage() {
  return <UnbuiltPage title="Menu" />
}
