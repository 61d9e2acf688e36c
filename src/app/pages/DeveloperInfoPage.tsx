import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DeveloperInfoPage() {
  return <UnbuiltPage title="Info pengembang" />
}
