import type { ReactNode } from 'react'
import { Platform } from 'react-native'
import { BlurView } from '../controls/BlurView'
import { Button } from '../controls/Button'
import { colors } from '../primitives/colors'
import { Icon } from '../primitives/Icon'
import { Overlay } from '../primitives/Overlay'
import { Text } from '../primitives/Text'
import { ThemeProvider } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { stopEvent } from '../utils/stopEvent'
import { useResettingState } from '../utils/useResettingState'
import type { CoverBlock } from './mediaBadges'

interface MediaCoverBlockerProps {
  variant: CoverBlock
  /** Identifies the content. If a list recycles the row, the new `identity` blocks the media again. */
  identity?: string | null
  hideButton?: boolean
  /** Whether a title lies on the lower half. There it would cover the button, so the notice moves up. */
  hasCaption?: boolean
  /** Whether the media is blurred already. Otherwise Android, where nothing blurs it, hides it behind a plain colour. */
  isMediaBlurred?: boolean
  onShowMedia?: () => void
  children?: ReactNode
}

/** Blocks disturbing media until the reader presses the button, and adult media always. */
export function MediaCoverBlocker({
  variant,
  identity,
  hideButton,
  hasCaption,
  isMediaBlurred,
  onShowMedia,
  children,
}: MediaCoverBlockerProps) {
  const [shown, setShown] = useResettingState(variant === 'no-block', `${variant} ${identity}`)
  return (
    <View width="100%">
      {!shown && (
        <ThemeProvider theme="dark">
          <BlurView
            blurType="dark"
            style={[blurStyle, Platform.OS === 'android' && !isMediaBlurred && opaque]}
          />
          {variant === 'disturbing-image' && (
            <Overlay
              zIndex={2}
              flexDirection="column"
              flexGap={8}
              paddingX={20}
              {...(hasCaption && aboveCaption)}
            >
              {!hasCaption && <Icon name="eye-off" tintColor="white" />}
              <Text textAlign="center" size="small">
                Foto ini mungkin mengganggumu, apakah tetap ingin melihat?
              </Text>
              {!hideButton && (
                <Button
                  variant="white-glass"
                  size="small"
                  qaTag="show-blocked-media"
                  onClick={event => {
                    stopEvent(event)
                    onShowMedia?.()
                    setShown(true)
                  }}
                >
                  Lihat
                </Button>
              )}
            </Overlay>
          )}
        </ThemeProvider>
      )}
      {children}
    </View>
  )
}

const aboveCaption = {
  flexJustifyContent: 'flex-start',
  style: { paddingTop: 76 },
} as const

const blurStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 2 } as const
const opaque = { backgroundColor: colors.gray90 }
