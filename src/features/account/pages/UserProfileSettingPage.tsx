import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function UserProfileSettingPage() {
  return <UnbuiltPage title="Pengaturan & Privasi" />
}
