import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { type ComponentType, lazy, Suspense, useState } from 'react'
import { fetchCode } from './fetchCode'
import { PageBoundary } from './PageBoundary'

type ScreenProps = StackScreenProps<ParamListBase>
type Load = () => Promise<unknown>

/** A screen whose code is fetched and run when it is first opened. Until then it draws nothing. */
export function lazyPage(load: Load, props?: object) {
  const source = new Source(load)
  return () => <OpenedPage source={source} props={props} />
}

class Source {
  constructor(
    private readonly load: Load,
    public latest = open(load),
  ) {}

  /** What has failed to arrive once stays away, unless it is asked for anew. */
  renew() {
    this.latest = open(this.load)
    return this.latest
  }
}

const open = (load: Load) => ({
  Page: lazy(() => fetchCode(load as () => Promise<{ default: ComponentType<ScreenProps> }>)),
})

function OpenedPage({ source, props }: { source: Source; props?: object }) {
  const navigation = useNavigation<ScreenProps['navigation']>()
  const route = useRoute()
  const [{ Page }, show] = useState(source.latest)
  return (
    <PageBoundary onRetry={() => show(source.renew())}>
      <Suspense fallback={null}>
        <Page {...props} navigation={navigation} route={route} />
      </Suspense>
    </PageBoundary>
  )
}
