import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function NotificationPreferencesPage() {
  return <UnbuiltPage title="Pengaturan notifikasi" />
}
