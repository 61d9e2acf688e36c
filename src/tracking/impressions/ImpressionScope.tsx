import { type ReactNode, useEffect, useState } from 'react'
import { Dispatcher, DispatcherProvider } from '../Dispatcher'

/**
 * For one of several lists that lie side by side on a route. Its cards hear only their own list, and
 * what that reports while it is out of sight counts once it is shown.
 */
export function ImpressionScope({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [signals] = useState(() => new HeldSignals())
  useEffect(() => signals.setShown(isShown), [signals, isShown])
  return <DispatcherProvider value={signals}>{children}</DispatcherProvider>
}

class HeldSignals extends Dispatcher {
  private isShown = false
  private readonly held: [part: string, payload: unknown][] = []

  setShown(isShown: boolean) {
    this.isShown = isShown
    if (!isShown) return
    for (const [part, payload] of this.held.splice(0)) super.dispatchSimilar(part, payload)
  }

  override dispatchSimilar(part: string, payload?: unknown) {
    if (this.isShown) super.dispatchSimilar(part, payload)
    else this.held.push([part, payload])
  }
}
