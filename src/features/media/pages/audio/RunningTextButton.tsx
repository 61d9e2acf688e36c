/*
 * An outlined button with an optional icon and a one-line label. An active button measures the
 * room for its label and hands that width to a marquee, while an inactive one cuts the label off
 * at the end of the line.
 */
import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { colors, Icon, Marquee, Text, useTheme } from '@/uikit'

interface Props {
  children?: string
  /**
   * The icon is on the left unless the position is 'right'.
   */
  icon?: { name: string; position?: 'left' | 'right' }
  /** Fills the remaining width of its row. */
  block?: boolean
  /** Scrolls a label that is too long. */
  isActive?: boolean
  disabled?: boolean
  onClick?: () => void
}

/**
 * Shared by the marquee and the plain text, so that the label looks the same in both.
 */
const labelProps = { size: 'micro', fontWeight: 'medium', colorScheme: 'primary' } as const

/**
 * The empty default lets a button without a label, as in the skeleton, still pass a string on.
 */
export function RunningTextButton({ children = '', icon, block, isActive, ...pressProps }: Props) {
  const { scheme } = useTheme()
  // Stays 0 until the first layout, and the marquee stands still until then.
  const [textWidth, setTextWidth] = useState(0)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={children}
      disabled={pressProps.disabled}
      onPress={pressProps.onClick}
      style={[
        styles.button,
        { borderColor: colors[scheme.border], backgroundColor: colors[scheme.backgroundPrimary] },
        block && styles.block,
        icon?.position === 'right' && styles.reversed,
        pressProps.disabled && styles.disabled,
      ]}
    >
      {icon && <Icon name={icon.name} size="small" tintColor="primary" />}
      {isActive ? (
        <View
          style={styles.textWidth}
          onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
        >
          <Marquee {...labelProps} width={textWidth} isScrolling={textWidth > 0}>
            {children}
          </Marquee>
        </View>
      ) : (
        <Text {...labelProps} numberOfLines={1} style={styles.shrinking}>
          {children}
        </Text>
      )}
    </TouchableOpacity>
  )
}

/**
 * `reversed` moves the icon behind the label without a second render order. `textWidth` clips the
 * moving label to the measured room.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  block: { flex: 1 },
  reversed: { flexDirection: 'row-reverse' },
  disabled: { opacity: 0.4 },
  textWidth: { flex: 1, overflow: 'hidden' },
  shrinking: { flexShrink: 1 },
})
