import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function ReportPageQueryWrapper() {
  return <UnbuiltPage title="Laporkan" />
}
