import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function StoryEditorPage() {
  return <UnbuiltPage title="Tulis" />
}
