import { ServerDownView } from './ServerDownView'

export default function MaintenancePage() {
  return <ServerDownView type="maintenance" />
}
