import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function HomeTab() {
  return <UnbuiltPage title="Beranda" />
}
