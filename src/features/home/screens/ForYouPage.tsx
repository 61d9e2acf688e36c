import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ForYouPage() {
  return <UnbuiltPage title="Untuk Kamu" />
}
