import { type RefObject, useEffect, useEffectEvent, useRef } from 'react'
import { backButton } from '@/platform/backButton'
import type { NavigationState, WebViewHandle } from '@/platform/webView'
import type { BrowserScreenProps } from './BrowserScreenProps'

/** Lets the back button first go back to the web page's previous pages, and only then close the screen. */
export function useBackInPage(
  webView: RefObject<WebViewHandle | null>,
  navigation: BrowserScreenProps['navigation'],
) {
  const canGoBack = useRef(false)
  /** Returns false on the first page. */
  const goBackInPage = () => {
    if (canGoBack.current) webView.current?.goBack()
    return canGoBack.current
  }
  // The screen can be covered by another one, for example from a notification, which then needs the back button.
  const onBackButton = useEffectEvent(() => navigation.isFocused() && goBackInPage())
  useEffect(() => backButton.onPress(() => onBackButton()), [])
  const updateHistory = (state: NavigationState) => {
    canGoBack.current = state.canGoBack
  }
  return { goBackInPage, updateHistory }
}
