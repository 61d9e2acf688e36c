import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { type ComponentType, type ReactNode, useState } from 'react'
import { lazyComponent } from '@/navigation/lazyComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { Track } from '@/tracking/layer'

type ScreenProps = StackScreenProps<ParamListBase>

/** A screen whose code is loaded when the screen is first opened. It renders nothing until the code has loaded. */
export function lazyPage(load: () => Promise<unknown>, props?: object) {
  // Older pages declare more specific props than the navigator's.
  const loadPage = load as () => Promise<{ default: ComponentType<ScreenProps> }>
  return createScreen(
    lazyComponent(async () => (await loadPage()).default),
    props,
  )
}

/**
 * For screens that can be the first one, such as the home screen. Their code is part of the first download, but runs
 * only when they are first focused. If a link opens the app, the linked page is above the home screen, which then
 * doesn't delay it.
 */
export function startPage(getPage: () => ComponentType) {
  const Screen = createScreen(() => {
    const Page = getPage()
    return <Page />
  })
  return () => <OnceFocused page={<Screen />} />
}

function OnceFocused({ page }: { page: ReactNode }) {
  const isFocused = useIsFocused()
  const [wasFocused, setWasFocused] = useState(isFocused)
  if (isFocused && !wasFocused) setWasFocused(true)
  return wasFocused && page
}

function createScreen(Page: ComponentType<ScreenProps>, props?: object) {
  return function Screen() {
    const navigation = useNavigation<ScreenProps['navigation']>()
    const route = useRoute()
    return (
      <Track part={{ routeKey: route.key }}>
        <PageBoundary>
          <Page {...props} navigation={navigation} route={route} />
        </PageBoundary>
      </Track>
    )
  }
}
