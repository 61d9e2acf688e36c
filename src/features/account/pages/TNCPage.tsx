import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function TNCPage() {
  return <UnbuiltPage title="Ketentuan dan Kebijakan Privasi" />
}
