import { resolveAddress } from '@/core/resolveAddress'
import { links } from '@/platform/links'
import { getPathData } from './getPathData'
import { useOpenPath } from './useOpenPath'

/**
 * Opens the URL of a link in a comment, a topic or a story. An unknown path on the platform's own site does nothing.
 */
export function useOpenAddress() {
  const openPath = useOpenPath()
  return (address: string) => {
    const { path, outsideURL } = resolveAddress(address)
    if (path && getPathData(path)) openPath(path)
    else if (outsideURL) links.openURL(outsideURL).catch(() => {})
  }
}
