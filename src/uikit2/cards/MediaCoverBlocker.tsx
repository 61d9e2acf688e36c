import type { ReactNode } from 'react'
import { BlurView } from '../controls/BlurView'
import { Button } from '../controls/Button'
import { Icon } from '../primitives/Icon'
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
  onShowMedia?: () => void
  children?: ReactNode
}

/** Covers disturbing media until the reader asks for them, and adult media for good. */
export function MediaCoverBlocker({
  variant,
  identity,
  hideButton,
  onShowMedia,
  children,
}: MediaCoverBlockerProps) {
  const [shown, setShown] = useResettingState(variant === 'no-block', `${variant} ${identity}`)
  return (
    <View width="100%">
      {!shown && (
        <ThemeProvider theme="dark">
          <BlurView blurType="dark" style={[cover, layer]} />
          {variant === 'disturbing-image' && (
            <View
              flexDirection="column"
              flexAlignItems="center"
              flexJustifyContent="center"
              flexGap={12}
              padding={40}
              style={[cover, layer]}
            >
              <Icon name="eye-off" tintColor="white" />
              <Text textAlign="center">
                Foto ini mungkin mengganggumu, apakah tetap ingin melihat?
              </Text>
              {!hideButton && (
                <Button
                  variant="white-glass"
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
            </View>
          )}
        </ThemeProvider>
      )}
      {children}
    </View>
  )
}

const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
const layer = { zIndex: 2 }
