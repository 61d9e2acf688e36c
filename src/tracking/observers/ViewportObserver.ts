type Listener = (isInView: boolean) => void

export interface ViewableReport {
  viewableItems: { index: number | null; isViewable: boolean }[]
}

const SETTLE_MS = 100

/**
 * Calls the rows' listeners with whether they are in view. While the list scrolls, each report only restarts the timer.
 * The last one is applied when the list has rested for `SETTLE_MS`.
 */
export class ViewportObserver {
  private readonly listeners = new Map<number, Listener>()
  private timer?: ReturnType<typeof setTimeout>

  registerOnViewportListener(index: number, listener: Listener) {
    this.listeners.set(index, listener)
  }

  /** Another row may have been recycled for this index in the meantime. Its listener stays. */
  unregisterOnViewportListener(index: number, listener: Listener) {
    if (this.listeners.get(index) === listener) this.listeners.delete(index)
  }

  report(report: ViewableReport) {
    this.stop()
    this.timer = setTimeout(() => this.settle(report), SETTLE_MS)
  }

  stop() {
    clearTimeout(this.timer)
  }

  private settle({ viewableItems }: ViewableReport) {
    const indexes = viewableItems.filter(item => item.isViewable).map(item => item.index ?? 0)
    const first = Math.min(...indexes)
    const last = Math.max(...indexes)
    for (const [index, listener] of [...this.listeners]) listener(first <= index && index <= last)
  }
}
