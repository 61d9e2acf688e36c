import { type ComponentType, useLayoutEffect, useState } from 'react'
import { fetchCode } from './fetchCode'

interface Code<Props> {
  load: () => Promise<ComponentType<Props>>
  loaded?: ComponentType<Props>
}

/**
 * A component whose code is loaded when it first renders. Until the code has loaded, it renders nothing. With React's
 * `lazy` the component could appear up to 300 ms later, because React avoids a flickering fallback.
 */
export function lazyComponent<Props extends object>(load: Code<Props>['load']) {
  const code: Code<Props> = { load }
  return (props: Props) => <Fetched code={code} props={props} />
}

function Fetched<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [Component, setComponent] = useState(() => code.loaded)
  const [failure, setFailure] = useState<{ reason: unknown }>()
  useLayoutEffect(() => {
    if (Component) return
    let isMounted = true
    fetchCode(code.load).then(
      loaded => {
        code.loaded = loaded
        if (isMounted) setComponent(() => loaded)
      },
      reason => isMounted && setFailure({ reason }),
    )
    return () => {
      isMounted = false
    }
  }, [Component, code])

  if (failure) throw failure.reason
  return Component && <Component {...props} />
}
