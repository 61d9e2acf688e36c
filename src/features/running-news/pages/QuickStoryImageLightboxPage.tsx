import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function QuickStoryImageLightboxPage() {
  return <UnbuiltPage title="Foto" />
}
