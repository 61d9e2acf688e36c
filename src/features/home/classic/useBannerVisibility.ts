import { useEffect, useRef, useState } from 'react'
import { AuthHelper } from '@/core/data/AuthHelper'
import { getString, removeItem, setString } from '@/core/data/store'
import { sha256 } from '@/platform/sha256'
import type { BannerUser } from './chooseBanner'
import { startLongTimer } from './startLongTimer'

const CLOSED_KEY = 'banner_visible'
const SESSION_KEY = 'prev_access_token'

/** After a logged-in reader has closed the banner, it stays hidden until their access token expires or is replaced. */
export function useBannerVisibility(user: BannerUser | null | undefined) {
  const [isVisible, setIsVisible] = useState(false)
  const stopTimer = useRef(() => {})

  const reopen = (session: string) => {
    removeItem(CLOSED_KEY)
    setString(SESSION_KEY, session)
    setIsVisible(true)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the functions don't depend on props or state
  useEffect(() => {
    let isCurrent = true
    const updateVisibility = async () => {
      const token = await AuthHelper.getAccessToken()
      const session = await hashToken(token)
      if (!isCurrent) return
      stopTimer.current()
      if (!user && !token) {
        removeItem(CLOSED_KEY)
        setIsVisible(true)
      } else if (getString(CLOSED_KEY) !== 'false') {
        setIsVisible(true)
      } else if (!isVisible && session !== getString(SESSION_KEY)) {
        reopen(session)
      } else {
        const timeLeft = new Date(getString('expires_at')).getTime() - Date.now()
        stopTimer.current = startLongTimer(() => reopen(session), timeLeft)
      }
    }
    updateVisibility().catch(() => {})
    return () => {
      isCurrent = false
    }
  }, [user, isVisible])

  useEffect(() => () => stopTimer.current(), [])

  const close = async () => {
    try {
      setString(SESSION_KEY, await hashToken(await AuthHelper.getAccessToken()))
      setString(CLOSED_KEY, 'false')
      setIsVisible(false)
    } catch {
      // If the session can't be stored, the banner stays open.
    }
  }
  return { isVisible, close }
}

/** A hash, so that sessions can be compared without storing their token a second time. */
const hashToken = async (token: string) => (token ? sha256(token) : '')
