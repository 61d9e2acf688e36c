import type { Fonts } from './types'

export * from './types'

/** On phones the fonts are embedded in the app, see `app.config.js`. */
export const fonts: Fonts = { load: async () => {} }
