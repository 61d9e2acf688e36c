import type { Fonts } from './types'

export * from './types'

/** On the phone they are part of the app, see `app.config.js`. */
export const fonts: Fonts = { load: async () => {} }
