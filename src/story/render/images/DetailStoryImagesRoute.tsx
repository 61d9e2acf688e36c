import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function DetailStoryImagesRoute() {
  return <UnbuiltPage title="Foto" />
}
