import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function NotificationPage() {
  return <UnbuiltPage title="Notifikasi" />
}
