import type { ViewShot } from './types'

export * from './types'

export const viewShot: ViewShot = {
  async capture(view, quality) {
    // Heavy, and few readers ever share a picture.
    const { captureRef } = await import('react-native-view-shot')
    return captureRef(view, { format: 'png', quality, result: 'data-uri' })
  },
}
