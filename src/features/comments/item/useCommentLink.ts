import { getPathData } from '@/navigation/getPathData'
import { useOpenPath } from '@/navigation/useOpenPath'
import { links } from '@/platform/links'
import { settings } from '@/settings'
import { escapePattern } from '@/shell/sharedUtils/escapePattern'

const host = escapePattern(settings.OWN_WEB_HOST)
const ownSite = new RegExp(`^(?:https?://)?(?:[\\w-]+\\.)*${host}(?=[/?#]|$)`, 'i')

/** Opens a link of the own site that stands in a comment. One that leads nowhere does nothing. */
export function useCommentLink() {
  const openPath = useOpenPath()
  return (url: string) => {
    if (!ownSite.test(url)) {
      links.openURL(/^https?:/i.test(url) ? url : `https://${url}`)
      return
    }
    const path = url.replace(ownSite, '')
    if (path && getPathData(path)) openPath(path)
  }
}
