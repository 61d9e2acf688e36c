import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailStoryImagesPage() {
  return <UnbuiltPage title="Foto" />
}
