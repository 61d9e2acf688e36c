import { type ComponentType, useLayoutEffect, useState } from 'react'
import { fetchCode } from './fetchCode'

interface Code<Props> {
  load: () => Promise<ComponentType<Props>>
  arrived?: ComponentType<Props>
}

/**
 * A component whose code is fetched and run when it is first drawn; until then it draws nothing.
 * React's own `lazy` would hold back code that arrives quickly for a third of a second, to spare the
 * reader a flickering placeholder.
 */
export function fetchedComponent<Props extends object>(load: Code<Props>['load']) {
  const code: Code<Props> = { load }
  return (props: Props) => <Fetched code={code} props={props} />
}

function Fetched<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [Component, show] = useState(() => code.arrived)
  const [failure, fail] = useState<{ reason: unknown }>()
  useLayoutEffect(() => {
    if (Component) return
    let isDrawn = true
    fetchCode(code.load).then(
      arrived => {
        code.arrived = arrived
        if (isDrawn) show(() => arrived)
      },
      reason => isDrawn && fail({ reason }),
    )
    return () => {
      isDrawn = false
    }
  }, [Component, code])

  if (failure) throw failure.reason
  return Component && <Component {...props} />
}
