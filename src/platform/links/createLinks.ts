import { createEmitter } from '../emitter'
import type { Links } from './types'

type System = Omit<Links, 'onURL'> & Partial<Pick<Links, 'onURL'>>

/**
 * Links with the app's own scheme go directly to the `onURL` listeners. If the system opened them, the app would go
 * into the background for a moment, and a browser would leave the page.
 */
export function createLinks(system: System) {
  const own = createEmitter<string>()
  const links: Links = {
    ...system,
    async openURL(url) {
      if (!isOwnAddress(url)) return system.openURL(url)
      // Delivered after the current press event has been handled.
      await null
      own.emit(url)
    },
    canOpenURL: async url => isOwnAddress(url) || system.canOpenURL(url),
    onURL(listener) {
      const stopOwn = own.on(listener)
      const stopSystem = system.onURL?.(listener)
      return () => {
        stopOwn()
        stopSystem?.()
      }
    },
  }
  return { links, deliver: own.emit }
}

const isOwnAddress = (url: string) => /^lorvanta:\//i.test(url)
