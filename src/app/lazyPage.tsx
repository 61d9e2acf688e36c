import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { type ComponentType, type ReactNode, useState } from 'react'
import { fetchedComponent } from '@/navigation/fetchedComponent'
import { PageBoundary } from '@/navigation/PageBoundary'
import { Track } from '@/tracking/layer'

type ScreenProps = StackScreenProps<ParamListBase>

/** A screen whose code is fetched and run when it is first opened. Until then it draws nothing. */
export function lazyPage(load: () => Promise<unknown>, props?: object) {
  // Pages of the first generation declare the parameters that they are opened with.
  const loadPage = load as () => Promise<{ default: ComponentType<ScreenProps> }>
  return openedPage(
    fetchedComponent(async () => (await loadPage()).default),
    props,
  )
}

/**
 * A screen that the app may start with: its code comes with the app, and runs when it is first seen.
 * A link that starts the app puts its page above the home, which would only keep that page waiting.
 */
export function firstPage(getPage: () => ComponentType) {
  const Opened = openedPage(() => {
    const Page = getPage()
    return <Page />
  })
  return () => <OnceSeen page={<Opened />} />
}

function OnceSeen({ page }: { page: ReactNode }) {
  const isFocused = useIsFocused()
  const [isSeen, setIsSeen] = useState(isFocused)
  if (isFocused && !isSeen) setIsSeen(true)
  return isSeen && page
}

function openedPage(Page: ComponentType<ScreenProps>, props?: object) {
  return function OpenedPage() {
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
