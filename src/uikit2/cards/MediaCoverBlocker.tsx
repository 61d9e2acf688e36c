import type { ReactNode } from 'react'
import { BlurView } from '../controls/BlurView'
import { Button } from '../controls/Button'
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
  /** What is covered: the next content in the same place is covered anew. */
  identity?: string | null
  hideButton?: boolean
  /** A title lies over the lower half and would take the button's taps, so the notice keeps above it. */
  hasCaption?: boolean
  onShowMedia?: () => void
  children?: ReactNode
}

/** Covers disturbing media until the reader asks for them, and adult media for good. */
export function MediaCoverBlocker({
  variant,
  identity,
  hideButton,
  hasCaption,
  onShowMedia,
  children,
}: MediaCoverBlockerProps) {
  const [shown, setShown] = useResettingState(variant === 'no-block', `${variant} ${identity}`)
  return (
    <View width="100%">
      {!shown && (
        <ThemeProvider theme="dark">
          <BlurView blurType="dark" style={veil} />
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

const veil = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 2 } as const
