import type { ReplayableAction } from './ReplayableAction'
import type { TNCConfigType } from './TNCConfigType'

interface TNCListener {
  beforeShow: () => void
  afterHide: () => void
}

/** In milliseconds. How long to wait until the sheets that `beforeShow` closes have disappeared. */
const SHEET_CLOSING_TIME = 500

/**
 * Opens the sheet with the terms and conditions from outside of React components. `TNCProvider` replaces `showTNCModal`
 * and `hideTNCModal` when it mounts.
 */
// biome-ignore lint/complexity/noStaticOnlyClass: callers know this class by its name
export class TNCProviderHelper {
  static showTNCModal: (type?: TNCConfigType) => void = () => {}
  static hideTNCModal: () => Promise<boolean> = () => Promise.resolve(true)

  /** The last replayable mutation that was rejected because of the terms. It is sent again once the user accepts them. */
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
