import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function MaintenancePage() {
  return <UnbuiltPage title="Sedang dalam perbaikan" />
}
