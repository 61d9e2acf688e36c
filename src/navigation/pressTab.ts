import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'

/** Opens a tab, unless it is already open or a `tabPress` listener has prevented it. */
export function pressTab(
  { state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>,
  index: number,
) {
  const route = state.routes[index]
  const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
  if (state.index !== index && !event.defaultPrevented)
    navigation.navigate(route.name, route.params)
}
