import { type ReactNode, useEffect, useState } from 'react'
import { Dispatcher, DispatcherProvider } from '../Dispatcher'

/**
 * For routes with several lists, such as tabs: wrap each list in an `ImpressionScope`. Otherwise a row that is in view
 * would also send the impressions of the rows with the same index in the other lists. While a list is hidden, its
 * signals are queued.
 */
export function ImpressionScope({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [signals] = useState(() => new QueuedSignals())
  useEffect(() => signals.setShown(isShown), [signals, isShown])
  return <DispatcherProvider value={signals}>{children}</DispatcherProvider>
}

class QueuedSignals extends Dispatcher {
  private isShown = false
  private readonly queue: [part: string, payload: unknown][] = []

  setShown(isShown: boolean) {
    this.isShown = isShown
    if (!isShown) return
    for (const [part, payload] of this.queue.splice(0)) super.dispatchSimilar(part, payload)
  }

  override dispatchSimilar(part: string, payload?: unknown) {
    if (this.isShown) super.dispatchSimilar(part, payload)
    else this.queue.push([part, payload])
  }
}
