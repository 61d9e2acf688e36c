import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import { fetchedComponent } from './fetchedComponent'
import { PageBoundary } from './PageBoundary'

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

/** A screen that the app may start with: its code comes with the app, and runs when it is opened. */
export const firstPage = (getPage: () => ComponentType) =>
  openedPage(() => {
    const Page = getPage()
    return <Page />
  })

function openedPage(Page: ComponentType<ScreenProps>, props?: object) {
  return function OpenedPage() {
    const navigation = useNavigation<ScreenProps['navigation']>()
    const route = useRoute()
    return (
      <PageBoundary>
        <Page {...props} navigation={navigation} route={route} />
      </PageBoundary>
    )
  }
}
