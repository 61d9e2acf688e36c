import { resolveAddress, toAppPath } from '@/core/resolveAddress'
import { useOpenPath } from '@/navigation/useOpenPath'

/** Opens the page of an embed. */
export function useOpenEmbedPage() {
  const openPath = useOpenPath()
  return (url: string, onPushInAppBrowser?: (url: string) => void) => {
    onPushInAppBrowser?.(url)
    const path = getEmbedTarget(url)
    if (path) openPath(path)
  }
}

export function getEmbedTarget(url: string) {
  // Some embeds have a host that begins with "embed.". The page for readers is on the host without it.
  return resolveAddress(url).path ?? toAppPath(url.replace(/^([^/]*\/\/)embed\./, '$1'))
}
