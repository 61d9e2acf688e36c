import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function AbtestPage() {
  return <UnbuiltPage title="A/B test" />
}
