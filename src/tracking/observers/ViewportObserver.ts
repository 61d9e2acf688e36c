type Listener = (isInView: boolean) => void

export interface ViewableReport {
  viewableItems: { index: number | null; isViewable: boolean }[]
}

const SETTLE_MS = 100

/**
 * Calls each row's listener with whether the row is in view. A report is applied after `SETTLE_MS`, unless another one
 * replaces it before, as happens while the list scrolls.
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
