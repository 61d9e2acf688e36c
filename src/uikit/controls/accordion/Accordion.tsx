import { type ReactNode, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { TouchMargin } from '../../core/primitives/TouchMargin'
import { View, type ViewProps } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { activeOpacity } from '../../core/utils/uikitConstants'

export interface AccordionProps {
  title?: ReactNode
  /** Rendered before the chevron. */
  label?: ReactNode
  children?: ReactNode
  defaultState?: boolean
  /** Called with whether the accordion was open before the press. */
  onClick?: (wasOpen: boolean) => void
  noPadding?: boolean
  containerStyle?: ViewProps
}

/** A section whose header opens and closes its content. */
export function Accordion(props: AccordionProps) {
  const { title, label, children, defaultState = false, onClick, noPadding } = props
  const { scheme } = useTheme()
  const [isOpen, setIsOpen] = useState(defaultState)
  const toggle = () => {
    onClick?.(isOpen)
    setIsOpen(!isOpen)
  }
  return (
    <View
      {...props.containerStyle}
      width="100%"
      paddingX={noPadding ? 0 : 16}
      paddingBottom={isOpen && !noPadding ? 16 : 0}
    >
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        activeOpacity={activeOpacity}
        onPress={toggle}
      >
        <View flexDirection="row" flexAlignItems="center">
          <View flex={1}>{title}</View>
          {typeof label === 'string' ? (
            <Text size="small" color={scheme.secondary}>
              {label}
            </Text>
          ) : (
            label
          )}
          <View paddingLeft={4}>
            <Icon
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size="x-small"
              tintColor="primary"
              qaTag="btn-drop-down"
            />
          </View>
        </View>
        <TouchMargin x={0} y={8} />
      </TouchableOpacity>
      {isOpen && children}
    </View>
  )
}
