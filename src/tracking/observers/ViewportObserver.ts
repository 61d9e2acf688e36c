type Listener = (isInView: boolean) => void

export interface ViewableReport {
  viewableItems: { index: number | null; isViewable: boolean }[]
}

const SETTLE_MS = 100

/**
 * Tells the rows of one list whether they are in view. While the list scrolls, a report only restarts
 * the timer; the rows hear of the last one when the list has settled.
 */
export class ViewportObserver {
  private readonly listeners = new Map<number, Listener>()
  private timer?: ReturnType<typeof setTimeout>

  registerOnViewportListener(index: number, listener: Listener) {
    this.listeners.set(index, listener)
  }

  /** A recycled row may have taken the index over by now; its registration stays. */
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
    for (const [index, tell] of [...this.listeners]) tell(first <= index && index <= last)
  }
}
