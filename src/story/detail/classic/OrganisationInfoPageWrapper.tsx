import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function OrganisationInfoPageWrapper() {
  return <UnbuiltPage title="Info organisasi" />
}
