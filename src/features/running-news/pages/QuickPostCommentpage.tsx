import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function QuickPostCommentpage() {
  return <UnbuiltPage title="Detail" />
}
