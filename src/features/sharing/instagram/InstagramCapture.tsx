import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, View as NativeView } from 'react-native'
import { clipboard } from '@/platform/clipboard'
import { device } from '@/platform/device'
import { type InstagramStory, share } from '@/platform/share'
import { viewShot } from '@/platform/viewShot'
import { settings } from '@/settings'
import { isAppInstalled } from '@/shell/sharedUtils/isAppInstalled'
import { colors, getTheme, Text, ThemeProvider, View } from '@/uikit'
import type { CardProps } from './cardParts'

export interface CaptureProps {
  shareUrl: string
  /** The text of the link's sticker. */
  linkText?: string
  /** What is handed to Instagram besides the link, given the captured file. */
  shareOptions?: (picture: string) => Pick<InstagramStory, 'backgroundImage'>
  options?: { topPosition?: number; quality?: number }
  loadComponent: (onLoadEnd: CardProps['onLoadEnd']) => ReactNode
}

interface Props extends CaptureProps {
  /** The card can't be drawn or handed over. `onEnd` follows. */
  onFailure: (message: string) => void
  onEnd: () => void
}

const isAndroid = device.systemName === 'android'
/** Time for the pictures that no card waits for, and for reading the tip. */
const WAIT = isAndroid ? 3000 : 2000
/** Offline, neither a card's lookup nor its picture may ever answer. */
const PATIENCE = 20_000

/** Draws a card out of sight and hands it to Instagram, once, unless it is taken away before. */
export function InstagramCapture({ loadComponent, options, onFailure, onEnd, ...link }: Props) {
  const { topPosition = -8000, quality = 0.9 } = options ?? {}
  const frame = useRef<NativeView>(null)
  const [isDrawn, setIsDrawn] = useState<boolean>()
  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    const wait = setTimeout(() => setHasWaited(true), WAIT)
    const limit = setTimeout(() => setIsDrawn(first => first ?? false), PATIENCE)
    return () => {
      clearTimeout(wait)
      clearTimeout(limit)
    }
  }, [])

  const fail = useEffectEvent(() => {
    onFailure('Saat ini tidak dapat membagikan konten, silakan coba beberapa saat lagi')
    onEnd()
  })
  useEffect(() => {
    if (isDrawn === false) fail()
  }, [isDrawn])

  const finish = useEffectEvent((picture: string | undefined) => {
    if (picture) handOver(picture, link).then(onEnd, fail)
    else onEnd()
  })
  const isReady = isDrawn && hasWaited
  useEffect(() => {
    if (!isReady) return
    let isWanted = true
    isAppInstalled('instagram')
      .then(isInstalled => (isInstalled ? viewShot.capture(frame, quality) : undefined))
      .catch(() => undefined)
      .then(picture => isWanted && finish(picture))
    return () => {
      isWanted = false
    }
  }, [isReady, quality])

  return (
    <NativeView aria-hidden style={{ position: 'absolute', top: topPosition }}>
      {/* Android captures only what has a view of its own. */}
      <NativeView ref={frame} collapsable={false}>
        <ThemeProvider theme={getTheme('default-light')}>
          {loadComponent(outcome => setIsDrawn(first => first ?? outcome))}
        </ThemeProvider>
      </NativeView>
    </NativeView>
  )
}

/** Fails, among other reasons, in a build without a Facebook id. */
function handOver(backgroundImage: string, link: Omit<CaptureProps, 'loadComponent'>) {
  const { shareUrl: url, linkText = 'Baca di lorvanta', shareOptions } = link
  // The picture is worth sharing without the link too.
  clipboard.setText(url).catch(() => {})
  return share.openInstagramStory({
    backgroundImage,
    ...shareOptions?.(backgroundImage),
    facebookAppId: settings.FB_APP_ID,
    attributionURL: url,
    linkUrl: url,
    linkText,
  })
}

/** What the reader sees meanwhile. */
export const OpeningInstagram = () => (
  <View padding={20} style={{ gap: 20 }}>
    <ActivityIndicator size="large" color={colors.gray60} />
    <Text fontWeight="bold" textAlign="center">
      Membuka Instagram Stories
    </Text>
    {isAndroid && (
      <Text textAlign="center">
        Tips: Link telah disalin! Gunakan fitur link pada Instagram Stories untuk menempelkannya
      </Text>
    )}
  </View>
)
