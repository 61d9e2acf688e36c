/*
 * Draws UnbuiltPage under the title Halaman web, and takes no props.
 */
import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function InternalWebViewPage() {
  return <UnbuiltPage title="Halaman web" />
}
