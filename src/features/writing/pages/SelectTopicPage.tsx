import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SelectTopicPage() {
  return <UnbuiltPage title="Topic" />
}
