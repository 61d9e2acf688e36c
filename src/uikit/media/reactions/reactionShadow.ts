/*
 * Picks the shadow for a theme: a single black one for "light", three stacked grey ones otherwise.
 */
import type { ThemeType } from '../../core/theme/createTheme'

export const reactionShadow = (type: ThemeType) => ({
  boxShadow:
    type === 'light'
      ? '2px 4px 12px 2px rgba(0, 0, 0, 0.10)'
      : '0px 3px 5px -1px rgba(72, 72, 72, 0.20), 0px 1px 18px 0px rgba(72, 72, 72, 0.12), 0px 6px 10px 0px rgba(72, 72, 72, 0.14)',
})
