import { device } from '@/platform/device'
import { getWindowSize } from '@/platform/window'
import type { TrackerDevice } from './Tracker'

const systemNames = { android: 'Android', ios: 'iOS' }

/**
 * The device fields of the event records. The carrier and the user agent are read asynchronously, so the first events
 * may have the carrier "NO SIM" and no user agent.
 */
export class AppTrackerDevice implements TrackerDevice {
  private carrier = 'NO SIM'
  private userAgent?: string

  constructor() {
    device.carrier().then(
      carrier => {
        this.carrier = carrier || this.carrier
      },
      () => {},
    )
    device.userAgent().then(
      userAgent => {
        this.userAgent = userAgent
      },
      () => {},
    )
  }

  getBrowser() {
    return { name: null, version: null }
  }

  getDevice() {
    const { width, height } = getWindowSize()
    return {
      id: device.uniqueId(),
      model: device.model,
      brand: device.brand,
      carrier: this.carrier,
      screenWidth: String(width),
      screenHeight: String(height),
      userAgent: this.userAgent,
    }
  }

  getOS() {
    return { name: systemNames[device.systemName], version: device.systemVersion }
  }
}
