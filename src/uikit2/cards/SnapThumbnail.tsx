import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Badge } from '../controls/Badge'
import { BaseButton } from '../controls/BaseButton'
import { type GradientStop, LinearGradient } from '../controls/LinearGradient'
import { Spinner } from '../controls/Spinner'
import { Thumbnail } from '../controls/Thumbnail'
import { Overlay } from '../primitives/Overlay'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'

export interface SnapThumbnailProps {
  item: { imageUrl?: string | null; title?: string | null; status?: string | null }
  loading?: boolean
  onPressSnapItem?: (event: GestureResponderEvent) => void
}

/** Opens a snap. The ring around its picture shows whether it is live, new or seen. */
export function SnapThumbnail({ item, loading = false, onPressSnapItem }: SnapThumbnailProps) {
  return (
    <BaseButton disabled={loading} onClick={onPressSnapItem}>
      <View width={90} flexDirection="column" flexAlignItems="center">
        <View width="100%" marginBottom={8} position="relative">
          <Ring status={item.status}>
            {loading && (
              <Overlay zIndex={1} opacity={80} backgroundColor="gray30">
                <Spinner tintColor="white" />
              </Overlay>
            )}
            <Circle size={82}>
              <Circle size={74}>
                <Thumbnail src={item.imageUrl} width={74} aspectRatio={[1, 1]} />
              </Circle>
            </Circle>
          </Ring>
          {item.status === 'LIVE' && (
            <View position="absolute" bottom={0} left={0} right={0} flexAlignItems="center">
              <Badge size="small" color="red" flexAlignSelf="center">
                Live Update
              </Badge>
            </View>
          )}
        </View>
        <Text size="small" textAlign="center" numberOfLines={1}>
          {item.title}
        </Text>
      </View>
    </BaseButton>
  )
}

function Ring({ status, children }: { status?: string | null; children: ReactNode }) {
  if (status && status !== 'LIVE') {
    return (
      <View backgroundColor="blue5" style={ringStyle}>
        {children}
      </View>
    )
  }
  return (
    <LinearGradient gradient={status ? liveRing : newRing} angle={135} style={ringStyle}>
      {children}
    </LinearGradient>
  )
}

function Circle({ size, children }: { size: number; children: ReactNode }) {
  return (
    <View
      width={size}
      height={size}
      borderRadius={size / 2}
      backgroundColorScheme="primary"
      flexAlignItems="center"
      flexJustifyContent="center"
    >
      {children}
    </View>
  )
}

const ringOf = (from: string, to: string): GradientStop[] => [
  { hexColor: from, opacity: 100, position: 0 },
  { hexColor: to, opacity: 100, position: 1 },
]
const liveRing = ringOf('#ea384d', '#d31027')
const newRing = ringOf('#00f260', '#0575e6')

const ringStyle = {
  width: 90,
  height: 90,
  borderRadius: 45,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
} as const
