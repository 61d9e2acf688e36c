import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function TrendingPageWrapper() {
  return <UnbuiltPage title="Trending" />
}
