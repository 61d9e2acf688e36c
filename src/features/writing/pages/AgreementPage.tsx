import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function AgreementPage() {
  return <UnbuiltPage title="Agreement Review" />
}
