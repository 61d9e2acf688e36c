import { memoize } from './memoize'

/** Web pages scale their lengths with the reader's font size; the app counts in pixels. */
export const numToRem = memoize((value: number | undefined) => `${value ?? 0}px`)
