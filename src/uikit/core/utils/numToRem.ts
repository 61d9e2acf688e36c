import { memoize } from './memoize'

/** On web pages lengths are in `rem`, which depends on the reader's font size. The app uses pixels. */
export const numToRem = memoize((value: number | undefined) => `${value ?? 0}px`)
