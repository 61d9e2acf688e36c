import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MenuPage() {
  return <UnbuiltPage title="Menu" />
}
