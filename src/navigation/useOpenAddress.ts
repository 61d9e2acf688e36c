import { resolveAddress } from '@/core/resolveAddress'
import { links } from '@/platform/links'
import { getPathData } from './getPathData'
import { useOpenPath } from './useOpenPath'

/** Opens an address that stands in some content. One of the own site that leads nowhere does nothing. */
export function useOpenAddress() {
  const openPath = useOpenPath()
  return (address: string) => {
    const { path, outsideURL } = resolveAddress(address)
    if (path && getPathData(path)) openPath(path)
    else if (outsideURL) links.openURL(outsideURL).catch(() => {})
  }
}
