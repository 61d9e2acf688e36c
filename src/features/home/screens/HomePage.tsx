import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function HomePage() {
  return <UnbuiltPage title="Beranda" />
}
