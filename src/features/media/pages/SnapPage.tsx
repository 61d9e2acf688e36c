/*
 * Shows the shared view for unbuilt pages under the title "Snap".
 */
import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function SnapPage() {
  return <UnbuiltPage title="Snap" />
}
