import { getPathData } from '@/navigation/getPathData'
import { useOpenPath } from '@/navigation/useOpenPath'
import { links } from '@/platform/links'
import { settings } from '@/settings'

/** Opens a link of the own site that stands in a comment. One that leads nowhere does nothing. */
export function useCommentLink() {
  const openPath = useOpenPath()
  return (url: string) => {
    const start = url.toLowerCase().indexOf(settings.OWN_WEB_HOST.toLowerCase())
    if (start < 0) {
      links.openURL(/^https?:/i.test(url) ? url : `https://${url}`)
      return
    }
    const path = url.slice(start + settings.OWN_WEB_HOST.length)
    if (path && getPathData(path)) openPath(path)
  }
}
