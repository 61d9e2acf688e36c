import { useRef, useState } from 'react'
import { View as NativeView, Pressable, StyleSheet } from 'react-native'
import { device } from '@/platform/device'
import { getWindowSize } from '@/platform/window'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { type Box, placeBubble, type TooltipPosition } from './placeBubble'

export interface TooltipContentProps {
  title?: string
  position?: TooltipPosition
  backgroundColor?: PaletteName
  titleColor?: PaletteName
  /** Moves the bubble up, or with the position "side-by-side" away from the anchor. */
  additionalOffset?: number
  /** Called when the bubble is pressed. The caller has to hide it. */
  onTooltipHide?: () => void
}

interface TooltipBubbleProps extends TooltipContentProps {
  anchor: Box
}

const windowSize = getWindowSize()
const shift = device.systemName === 'ios' ? 8 : -12

/**
 * The bubble is invisible at first, until its size and the position of its layer in the window are measured. On a phone
 * that position isn't always 0.
 */
export function TooltipBubble(props: TooltipBubbleProps) {
  const { anchor, title, position = 'bottom', additionalOffset: offset = 0, onTooltipHide } = props
  const { tooltip } = useTheme()
  const layer = useRef<NativeView>(null)
  const [origin, setOrigin] = useState<{ x: number; y: number }>()
  const [bubble, setBubble] = useState<{ width: number; height: number }>()
  const color = props.backgroundColor ?? tooltip.background
  const placement =
    bubble &&
    origin &&
    placeBubble({
      position,
      anchor: { ...anchor, x: anchor.x - origin.x, y: anchor.y - origin.y },
      bubble,
      windowWidth: windowSize.width,
      offset,
      shift,
    })
  const { arrows, ...bubblePosition } = placement ?? { top: 0, left: 0 }
  const isBeside = position === 'side-by-side'

  return (
    <NativeView
      ref={layer}
      style={[styles.layer, { opacity: placement ? 1 : 0 }]}
      onLayout={() => layer.current?.measureInWindow((x, y) => setOrigin({ x, y }))}
    >
      <NativeView
        style={[styles.bubblePosition, bubblePosition]}
        onLayout={({ nativeEvent }) => {
          const { width, height } = nativeEvent.layout
          setBubble({ width: Math.trunc(width), height: Math.trunc(height) })
        }}
      >
        <Pressable
          accessibilityRole="button"
          style={{ flexDirection: isBeside ? 'row' : 'column' }}
          onPress={onTooltipHide}
        >
          {arrows?.before && (
            <Arrow color={color} align={arrows.align} direction={isBeside ? 'left' : 'up'} />
          )}
          <View
            padding={12}
            borderRadius={6}
            backgroundColor={color}
            maxWidth={maxWidthFor(windowSize.width)}
          >
            <Text size="small" color={props.titleColor ?? tooltip.title}>
              {title}
            </Text>
          </View>
          {arrows?.after && (
            <Arrow color={color} align={arrows.align} direction={isBeside ? 'right' : 'down'} />
          )}
        </Pressable>
      </NativeView>
    </NativeView>
  )
}

interface ArrowProps {
  color: PaletteName
  align: 'flex-start' | 'center' | 'flex-end'
  direction: keyof typeof arrowStyles
}

function Arrow({ color, align, direction }: ArrowProps) {
  return (
    <NativeView style={[{ alignSelf: align }, arrowStyles[direction]]}>
      <Text color={color}>▲</Text>
    </NativeView>
  )
}

/** The offsets close the gap that the font leaves between the arrow and the bubble. */
const arrowStyles = {
  up: { transform: [{ translateY: 8 }] },
  down: { transform: [{ translateY: -8 }, { rotate: '180deg' }] },
  left: { marginHorizontal: -3, transform: [{ rotate: '-90deg' }] },
  right: { marginHorizontal: -3, transform: [{ rotate: '90deg' }] },
}

function maxWidthFor(windowWidth: number) {
  if (windowWidth <= 320) return windowWidth * 0.8
  return windowWidth <= 600 ? windowWidth * 0.7 : 300
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: windowSize.width,
    height: windowSize.height,
    zIndex: 5,
    elevation: 5,
    pointerEvents: 'box-none',
  },
  bubblePosition: { position: 'absolute', pointerEvents: 'box-none' },
})
