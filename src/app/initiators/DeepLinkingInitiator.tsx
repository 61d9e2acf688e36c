import { type ReactNode, use, useEffect } from 'react'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { crashReporter } from '@/platform/crashReporter'
import { links } from '@/platform/links'
import { blankTokens } from '@/tracking/blankTokens'
import { getLinkedPath } from './getLinkedPath'

const OPEN_DELAY_MS = 1000

/**
 * Calls `setPath` with the app's path for a link, after a delay. A link for which the app has no page is only reported.
 */
export function _handleOpenURL(
  { url }: { url: string },
  setPath?: (path: string) => void,
  delay = OPEN_DELAY_MS,
) {
  const path = getLinkedPath(url)
  if (path === undefined) return
  if (path === null) {
    crashReporter.message(blankTokens(`Deeplink redirect failed: ${url}`), { level: 'warning' })
    return
  }
  const message = `Deeplink redirect to /${path} with raw data ${url}`
  crashReporter.message(blankTokens(message), { level: 'info' })
  setTimeout(() => setPath?.(path), delay)
}

/** Handles the link that opened the app, and every link that is opened while it is running. */
export function DeepLinkingInitiator({ children }: { children?: ReactNode }) {
  const { setPath } = use(DeepLinkingPathContext)
  useEffect(() => {
    // Without a delay: the path waits for the home screen anyway, and must be set before the home screen starts to
    // load.
    const openFirst = (url: string | null) => url && _handleOpenURL({ url }, setPath, 0)
    links.getInitialURL().then(openFirst, () => {})
    return links.onURL(url => _handleOpenURL({ url }, setPath))
  }, [setPath])
  return children
}
