import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SelectMarkAsPage() {
  return <UnbuiltPage title="Mark As" />
}
