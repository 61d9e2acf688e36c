import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function PrePublishPage() {
  return <UnbuiltPage title="Terbitkan" />
}
