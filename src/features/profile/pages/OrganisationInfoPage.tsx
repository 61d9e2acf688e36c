import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function OrganisationInfoPage() {
  return <UnbuiltPage title="Info organisasi" />
}
