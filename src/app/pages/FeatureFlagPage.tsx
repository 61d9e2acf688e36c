import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function FeatureFlagPage() {
  return <UnbuiltPage title="Feature flags" />
}
