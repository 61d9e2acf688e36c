/*
 * Draws UnbuiltPage under the title Peramban, and takes no props.
 */
import { UnbuiltPage } from '@/navigation/UnbuiltPage'

export default function InAppBrowser() {
  return <UnbuiltPage title="Peramban" />
}
