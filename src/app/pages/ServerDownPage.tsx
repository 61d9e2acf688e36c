import { ServerDownView } from './ServerDownView'

export default function ServerDownPage() {
  return <ServerDownView type="server-down" />
}
