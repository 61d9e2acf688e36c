import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { TabView } from 'react-native-tab-view'
import { getWindowSize } from '@/platform/window'
import { View } from '../../core/primitives/View'
import { LoadingDot } from '../loading/LoadingDot'
import { TabBar, type TabBarOptions, type TabRoute } from './TabBar'

export interface TabsHandle {
  /** Shows a tab without calling `onTabChanged`. */
  setIndex: (index: number) => void
}

export interface TabsProps<Route extends TabRoute = TabRoute> extends TabBarOptions {
  routes: Route[]
  /** Renders the page of a tab. */
  scene: (props: { route: Route; jumpTo: (key: string) => void }) => ReactNode
  /** Called when the reader has chosen another tab. */
  onTabChanged?: (index: number) => void
  /** The index of the tab that is open at first. */
  initialIndex?: number
  swipeEnabled?: boolean
  ref?: Ref<TabsHandle>
  /** Takes precedence over `ref`. */
  forwardRef?: Ref<TabsHandle>
}

const initialLayout = { width: getWindowSize().width }

/** Pages with a tab bar. A page is rendered only after its tab has been opened. */
export function Tabs<Route extends TabRoute>(props: TabsProps<Route>) {
  const {
    routes,
    scene,
    onTabChanged,
    swipeEnabled,
    ref,
    forwardRef,
    initialIndex = 0,
    ...tabBarOptions
  } = props
  const [active, setActive] = useState(initialIndex)
  // In a browser `onIndexChange` is called twice before the next render. With `active` in place of this ref,
  // `onTabChanged` would be called twice, too.
  const chosen = useRef(initialIndex)
  const setIndex = (index: number) => {
    chosen.current = index
    setActive(index)
  }
  useImperativeHandle(forwardRef ?? ref, () => ({ setIndex }))
  if (routes.length === 0) return null

  return (
    <TabView
      // `routes` may have become shorter than the active index.
      navigationState={{ index: Math.min(active, routes.length - 1), routes }}
      renderScene={scene}
      onIndexChange={index => {
        if (index === chosen.current) return
        setIndex(index)
        onTabChanged?.(index)
      }}
      lazy
      renderLazyPlaceholder={LazyPlaceholder}
      initialLayout={initialLayout}
      swipeEnabled={swipeEnabled}
      animationEnabled={false}
      renderTabBar={bar => (
        <TabBar {...tabBarOptions} navigationState={bar.navigationState} jumpTo={bar.jumpTo} />
      )}
    />
  )
}

function LazyPlaceholder() {
  return (
    <View flex={1} flexAlignItems="center" flexJustifyContent="center">
      <LoadingDot />
    </View>
  )
}
