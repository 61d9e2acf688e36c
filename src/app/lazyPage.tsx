import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { type ComponentType, lazy, Suspense } from 'react'
import { fetchCode } from './fetchCode'

type ScreenProps = StackScreenProps<ParamListBase>

/** A screen whose code is fetched and run when it is first opened. Until then it draws nothing. */
export function lazyPage(load: () => Promise<unknown>, props?: object) {
  const Page = lazy(() => fetchCode(load as () => Promise<{ default: ComponentType<ScreenProps> }>))
  return () => <OpenedPage Page={Page} {...props} />
}

function OpenedPage({ Page, ...props }: { Page: ComponentType<ScreenProps> }) {
  const navigation = useNavigation<ScreenProps['navigation']>()
  const route = useRoute()
  return (
    <Suspense fallback={null}>
      <Page {...props} navigation={navigation} route={route} />
    </Suspense>
  )
}
