import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function CommentsPage() {
  return <UnbuiltPage title="Komentar" />
}
