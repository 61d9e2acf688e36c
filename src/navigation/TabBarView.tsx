import {
  BottomTabBarHeightCallbackContext,
  type BottomTabBarProps,
} from '@react-navigation/bottom-tabs'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { device } from '@/platform/device'
import { BaseButton, BlurView, colors, Icon, Text, useTheme } from '@/uikit2'
import { pressTab } from './pressTab'

const icons = {
  Home: ['home-fill', 'home-line'],
  ForYou: ['thumb-up-fill', 'thumb-up-line'],
  Latest: ['clock-fill', 'clock-line'],
  Menu: ['menu-fill', 'menu-line'],
} as const

type TabName = keyof typeof icons

/** The tab bar of the default interface. It lies on top of the pages, which continue behind it. */
export function TabBarView({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const { type, scheme } = useTheme()
  // The navigator passes this height to the pages, which add it below their last row.
  const reportHeight = use(BottomTabBarHeightCallbackContext)
  const isAndroid = device.systemName === 'android'
  const iosType = type === 'dark' ? 'dark' : 'xlight'
  const border = { borderTopWidth: 0.5, borderTopColor: colors[scheme.separator] }

  return (
    <View
      role="tablist"
      style={[styles.bar, isAndroid && border]}
      onLayout={({ nativeEvent }) => reportHeight?.(nativeEvent.layout.height)}
    >
      <BlurView blurType={isAndroid ? 'solid' : iosType} style={StyleSheet.absoluteFill} />
      <View style={[styles.row, { paddingBottom: Math.max(insets.bottom, 8) }]}>
        {state.routes.map((route, index) => {
          const isFocused = state.index === index
          const { title, tabBarAccessibilityLabel } = descriptors[route.key].options
          return (
            <BaseButton
              key={route.key}
              onClick={() => pressTab({ state, navigation }, index)}
              accessibilityRole="tab"
              aria-selected={isFocused}
              accessibilityLabel={tabBarAccessibilityLabel}
              style={styles.tab}
            >
              <TabIcon name={route.name as TabName} isFocused={isFocused} />
              <Text size="micro" color={scheme.textSecondary}>
                {title ?? route.name}
              </Text>
            </BaseButton>
          )
        })}
      </View>
    </View>
  )
}

function TabIcon({ name, isFocused }: { name: TabName; isFocused: boolean }) {
  const { scheme } = useTheme()
  if (!(name in icons)) return null
  const [focused, other] = icons[name]
  return <Icon name={isFocused ? focused : other} tintColor={scheme.textSecondary} />
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', paddingTop: 12 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
