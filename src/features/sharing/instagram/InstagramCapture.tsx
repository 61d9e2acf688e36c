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
  /** The text on the link's sticker. */
  linkText?: string
  /** Returns more options for Instagram besides the link. `picture` is the captured file. */
  shareOptions?: (picture: string) => Pick<InstagramStory, 'backgroundImage'>
  options?: { topPosition?: number; quality?: number }
  loadComponent: (onLoadEnd: CardProps['onLoadEnd']) => ReactNode
}

interface Props extends CaptureProps {
  /** Called when the card can't be rendered or shared, before `onEnd`. */
  onFailure: (message: string) => void
  onEnd: () => void
}

const isAndroid = device.systemName === 'android'
/**
 * In ms. The minimum time before the capture. `onLoadEnd` reports only a card's main picture: the others load in this
 * time, and the reader can read the tip in `OpeningInstagram`.
 */
const WAIT = isAndroid ? 3000 : 2000
/** Offline, a card's query or picture may load forever. After this time the share fails with an error. */
const TIMEOUT = 20_000

/** Renders a card outside the visible area, and shares a picture of it to Instagram. Unmounting cancels the share. */
export function InstagramCapture({ loadComponent, options, onFailure, onEnd, ...link }: Props) {
  const { topPosition = -8000, quality = 0.9 } = options ?? {}
  const frame = useRef<NativeView>(null)
  const [hasLoaded, setHasLoaded] = useState<boolean>()
  const [hasWaited, setHasWaited] = useState(false)
  useEffect(() => {
    const wait = setTimeout(() => setHasWaited(true), WAIT)
    const limit = setTimeout(() => setHasLoaded(first => first ?? false), TIMEOUT)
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
    if (hasLoaded === false) fail()
  }, [hasLoaded])

  const finish = useEffectEvent((picture: string | undefined) => {
    if (picture) shareToInstagram(picture, link).then(onEnd, fail)
    else onEnd()
  })
  const isReady = hasLoaded && hasWaited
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
      {/* Without `collapsable={false}` Android would remove this view, and there would be nothing to capture. */}
      <NativeView ref={frame} collapsable={false}>
        <ThemeProvider theme={getTheme('default-light')}>
          {loadComponent(outcome => setHasLoaded(first => first ?? outcome))}
        </ThemeProvider>
      </NativeView>
    </NativeView>
  )
}

/** Rejects, for example, in a build without a Facebook app id. */
function shareToInstagram(backgroundImage: string, link: Omit<CaptureProps, 'loadComponent'>) {
  const { shareUrl: url, linkText = 'Baca di lorvanta', shareOptions } = link
  // The picture is shared even if the link can't be copied.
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

/** Shown while the card is being prepared. */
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
