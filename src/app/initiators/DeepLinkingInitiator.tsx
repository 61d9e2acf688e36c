import { type ReactNode, use, useEffect } from 'react'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { crashReporter } from '@/platform/crashReporter'
import { links } from '@/platform/links'
import { blankTokens } from '@/tracking/blankTokens'
import { getLinkedPath } from './getLinkedPath'

const HAND_OVER_MS = 1000

/** Hands the path behind an address over to the navigation, a moment later. */
export function _handleOpenURL(
  { url }: { url: string },
  setPath?: (path: string) => void,
  delay = HAND_OVER_MS,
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

/** Takes the address that started the app and every one that comes while it runs. */
export function DeepLinkingInitiator({ children }: { children?: ReactNode }) {
  const { setPath } = use(DeepLinkingPathContext)
  useEffect(() => {
    // At the start the path waits for the home anyway, and should be there before it begins to load.
    const openFirst = (url: string | null) => url && _handleOpenURL({ url }, setPath, 0)
    links.getInitialURL().then(openFirst, () => {})
    return links.onURL(url => _handleOpenURL({ url }, setPath))
  }, [setPath])
  return children
}
