import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function TrendingPage() {
  return <UnbuiltPage title="Populer saat ini" />
}
