import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function RunningNewsCatalogPage() {
  return <UnbuiltPage title="Breaking news" />
}
