import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function WelcomeScreen() {
  return <UnbuiltPage title="Selamat datang" />
}
