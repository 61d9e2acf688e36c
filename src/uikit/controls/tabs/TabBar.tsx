import { memo, type ReactNode, useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, type StyleProp, type TextStyle } from 'react-native'
import { getWindowSize } from '@/platform/window'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors, type PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

export interface TabRoute {
  key: string
  title?: string
}

export interface TabBarOptions {
  /** Whether the titles scroll horizontally; otherwise they share the width of the bar. */
  scrollEnabled?: boolean
  backgroundColor?: PaletteName
  pressColor?: PaletteName
  titleStyle?: StyleProp<TextStyle>
  /** Rendered at the right end, outside the scrolling row. */
  addOnRight?: ReactNode
}

export interface TabBarProps extends TabBarOptions {
  navigationState: { index: number; routes: TabRoute[] }
  jumpTo: (key: string) => void
}

const windowWidth = getWindowSize().width
const unmeasuredWidth = 94

/** The titles of the tabs. The active one is scrolled to the middle of the window, as far as the row can scroll. */
export const TabBar = memo(function TabBar(props: TabBarProps) {
  const { navigationState, jumpTo, scrollEnabled = true, backgroundColor, addOnRight } = props
  const { index, routes } = navigationState
  const { tab } = useTheme()
  const scroll = useRef<ScrollView>(null)
  const widths = useRef(new Map<number, number>())
  // Makes the effect below run after the first layout, too. Otherwise the initial tab could be outside the window.
  const [isMeasured, setIsMeasured] = useState(false)

  useEffect(() => {
    if (!isMeasured) return
    const getWidth = (position: number) => widths.current.get(position) ?? unmeasuredWidth
    let center = getWidth(index) / 2
    for (let position = 0; position < index; position++) center += getWidth(position)
    scroll.current?.scrollTo({ x: Math.max(0, center - windowWidth / 2), animated: true })
  }, [index, isMeasured])

  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      backgroundColor={backgroundColor}
      borderBottomColor={tab.outline}
      borderBottomWidth={1}
    >
      <ScrollView
        ref={scroll}
        horizontal
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: scrollEnabled ? 0 : 1 }}
      >
        {routes.map((route, position) => (
          <Pressable
            key={route.key}
            accessibilityRole="button"
            aria-selected={position === index}
            accessibilityLabel={route.title}
            testID={route.title}
            android_ripple={{ color: props.pressColor && colors[props.pressColor] }}
            style={{ flexGrow: 1, height: 48 }}
            onPress={() => jumpTo(route.key)}
            onLayout={({ nativeEvent }) => {
              if (!widths.current.has(position)) {
                widths.current.set(position, nativeEvent.layout.width)
              }
              if (widths.current.size > index) setIsMeasured(true)
            }}
          >
            <TabTitle isActive={position === index} style={props.titleStyle}>
              {route.title}
            </TabTitle>
          </Pressable>
        ))}
      </ScrollView>
      {addOnRight}
    </View>
  )
})

interface TabTitleProps {
  isActive: boolean
  style?: StyleProp<TextStyle>
  children?: string
}

function TabTitle({ isActive, style, children }: TabTitleProps) {
  const { tab } = useTheme()
  return (
    <View
      flex={1}
      flexAlignItems="center"
      flexJustifyContent="center"
      borderBottomWidth={2}
      borderBottomColor={isActive ? tab.activeIndicator : 'transparent'}
    >
      <Text
        color={isActive ? tab.activeText : tab.inactiveText}
        fontWeight={isActive ? 'bold' : 'regular'}
        style={[{ paddingHorizontal: 12 }, style]}
      >
        {children}
      </Text>
    </View>
  )
}
