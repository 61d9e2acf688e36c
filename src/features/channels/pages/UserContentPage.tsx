import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserContentPage() {
  return <UnbuiltPage title="Opini & Cerita" />
}
