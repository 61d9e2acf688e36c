import type { ReplayableAction } from './ReplayableAction'
import type { TNCConfigType } from './TNCConfigType'

interface TNCListener {
  beforeShow: () => void
  afterHide: () => void
}

/** Time for the screens' own sheets to finish closing. */
const SHEET_CLOSING_TIME = 500

/**
 * The terms sheet for code outside the screen tree. The mounted terms provider puts its own
 * operations in place of the two below.
 */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know the holder by its name
export class TNCProviderHelper {
  static showTNCModal: (type?: TNCConfigType) => void = () => {}
  static hideTNCModal: () => Promise<boolean> = () => Promise.resolve(true)

  /** What the reader was refused last; done again once the terms are agreed to. */
  static retryAction: ReplayableAction | null = null

  static readonly listeners = new Map<string, TNCListener>()

  static addListener(key: string, beforeShow: () => void, afterHide: () => void) {
    TNCProviderHelper.listeners.set(key, { beforeShow, afterHide })
  }

  static removeListener(key: string) {
    TNCProviderHelper.listeners.delete(key)
  }

  static clearListener() {
    TNCProviderHelper.listeners.clear()
  }

  static doBeforeShow(next: () => void) {
    for (const { beforeShow } of TNCProviderHelper.listeners.values()) beforeShow()
    setTimeout(next, SHEET_CLOSING_TIME)
  }
}
