import { useOpenPath } from '@/navigation/useOpenPath'
import { isLorvantaPageUrl, isLorvantaUrl } from '@/shell/sharedUtils'
import { getLinkTarget } from '../uikit/getLinkTarget'

/** Shows the page that an embed was taken from. */
export function useOpenEmbedPage() {
  const openPath = useOpenPath()
  return (url: string, onPushInAppBrowser?: (url: string) => void) => {
    onPushInAppBrowser?.(url)
    openPath(getEmbedTarget(url))
  }
}

export function getEmbedTarget(url: string) {
  if (isLorvantaUrl(url) && !isLorvantaPageUrl(url)) return getLinkTarget(url)
  // Embeds often come from a host of their own; people read the page on the main one.
  return getLinkTarget(url.replace(/^([^/]*\/\/)embed\./, '$1'))
}
