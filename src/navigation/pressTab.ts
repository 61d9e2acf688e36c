import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'

/** Opens a tab, unless it is open already or a listener of the press objects. */
export function pressTab(
  { state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>,
  index: number,
) {
  const route = state.routes[index]
  const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
  if (state.index !== index && !event.defaultPrevented)
    navigation.navigate(route.name, route.params)
}
