import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DarkModeSettingPage() {
  return <UnbuiltPage title="Pilih Mode Gelap" />
}
