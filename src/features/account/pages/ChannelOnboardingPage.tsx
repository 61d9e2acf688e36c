import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ChannelOnboardingPage() {
  return <UnbuiltPage title="Pilih kanal" />
}
