import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { type ComponentType, lazy } from 'react'

type PageModule = { default: ComponentType<StackScreenProps<ParamListBase>> }

/** A screen whose code is fetched and run when it is first opened. */
export function lazyPage(load: () => Promise<unknown>) {
  const Page = lazy(load as () => Promise<PageModule>)
  return function LazyPage() {
    const navigation = useNavigation<StackScreenProps<ParamListBase>['navigation']>()
    return <Page navigation={navigation} route={useRoute()} />
  }
}
