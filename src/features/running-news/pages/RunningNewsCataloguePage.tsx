import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function RunningNewsCataloguePage() {
  return <UnbuiltPage title="Breaking news" />
}
