import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MyContentPage() {
  return <UnbuiltPage title="Konten Saya" />
}
