import { resolveAddress, toAppPath } from '@/core/resolveAddress'
import { useOpenPath } from '@/navigation/useOpenPath'

/** Shows the page that an embed was taken from. */
export function useOpenEmbedPage() {
  const openPath = useOpenPath()
  return (url: string, onPushInAppBrowser?: (url: string) => void) => {
    onPushInAppBrowser?.(url)
    const path = getEmbedTarget(url)
    if (path) openPath(path)
  }
}

export function getEmbedTarget(url: string) {
  // Embeds often come from a host of their own; people read the page on the main one.
  return resolveAddress(url).path ?? toAppPath(url.replace(/^([^/]*\/\/)embed\./, '$1'))
}
