/*
 * Shows or hides content below a header row on each tap. The component keeps the open state
 * itself: the caller sets only the starting value and hears of taps through `onClick`. Closed
 * content is not rendered, so state inside `children` is lost on closing and starts afresh on
 * reopening.
 */
import { type ReactNode, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { View, type ViewProps } from '../primitives/View'

export interface AccordionProps {
  title?: ReactNode
  /** Rendered before the chevron. */
  label?: ReactNode
  /** Whether the accordion is open at first. */
  defaultState?: boolean
  /** Called with whether the accordion was open before the tap. */
  onClick?: (open: boolean) => void
  /**
   * Spread before the accordion's own props, so a `width`, `paddingX` or `paddingBottom` given
   * here has no effect.
   */
  containerStyle?: Omit<ViewProps, 'children'>
  /**
   * Drops the outer padding and the header's padding alike, whether open or closed.
   */
  noPadding?: boolean
  children?: ReactNode
}

export function Accordion({
  title,
  label,
  defaultState = false,
  onClick,
  containerStyle,
  noPadding = false,
  children,
}: AccordionProps) {
  const [open, setOpen] = useState(defaultState)
  return (
    <View
      {...containerStyle}
      width="100%"
      paddingX={noPadding ? 0 : 20}
      paddingBottom={open && !noPadding ? 16 : 0}
    >
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={open}
        onPress={() => {
          // Runs before the change, with the old value: the tap that opens the accordion passes
          // false, the one that closes it true.
          onClick?.(open)
          setOpen(!open)
        }}
      >
        <View
          flexDirection="row"
          flexAlignItems="center"
          paddingTop={noPadding ? 0 : 20}
          paddingBottom={noPadding ? 0 : 16}
        >
          <View flex={1}>
            {typeof title === 'string' ? (
              <Text size="extra-large" colorScheme="primary">
                {title}
              </Text>
            ) : (
              title
            )}
          </View>
          <View flexDirection="row" flexAlignItems="center">
            {typeof label === 'string' ? (
              <Text size="small" colorScheme="secondary">
                {label}
              </Text>
            ) : (
              label
            )}
            <View paddingLeft={4}>
              <Icon
                qaTag="btn-drop-down"
                name={open ? 'chevron-up' : 'chevron-down'}
                tintColor="primary"
                size="x-small"
              />
            </View>
          </View>
        </View>
      </TouchableOpacity>
      {open && children}
    </View>
  )
}
