import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function RunningNewsDetailpage() {
  return <UnbuiltPage title="Breaking news" />
}
