import { resolveAddress } from '@/core/resolveAddress'
import { getPathData } from '@/navigation/getPathData'
import { useOpenPath } from '@/navigation/useOpenPath'
import { links } from '@/platform/links'

/** Opens a link that stands in a comment. One of the own site that leads nowhere does nothing. */
export function useCommentLink() {
  const openPath = useOpenPath()
  return (url: string) => {
    const { path, outsideURL } = resolveAddress(url)
    if (path && getPathData(path)) openPath(path)
    else if (outsideURL) links.openURL(outsideURL).catch(() => {})
  }
}
