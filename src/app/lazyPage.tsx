import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { type ComponentType, type ReactNode, useState } from 'react'
import { lazyComponent } from '@/navigation/lazyComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { Track } from '@/tracking/layer'
import { LoadingStatus } from './LoadingStatus'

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
 * A screen that the app can start with, such as the home screen. Its code is in the initial bundle, but runs only when
 * the screen is first focused. So the home screen doesn't delay a page that a link opens on top of it.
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
          <LoadingStatus>
            <Page {...props} navigation={navigation} route={route} />
          </LoadingStatus>
        </PageBoundary>
      </Track>
    )
  }
}
