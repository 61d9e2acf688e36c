import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ServerDownPage() {
  return <UnbuiltPage title="Server sedang bermasalah" />
}
