/**
 * Lookup tables that turn a few allowed steps into style values: opacity percentages into
 * fractions, and depth levels into box-shadow strings. The step types are derived from the arrays
 * and each map is a Record over its type, so a step added to an array doesn't compile until its
 * map has an entry.
 */
export const OPACITY = [0, 10, 20, 40, 60, 80, 100] as const
export type Opacity = (typeof OPACITY)[number]
export const opacityMap: Record<Opacity, number> = {
  0: 0,
  10: 0.1,
  20: 0.2,
  40: 0.4,
  60: 0.6,
  80: 0.8,
  100: 1,
}

export const DEPTH = [1, 2, 3, 4, 5] as const
export type Depth = (typeof DEPTH)[number]
export const depthMap: Record<Depth, string> = {
  1: '0 2px 2px 0 rgba(0,0,0,0.14), 0 3px 1px -2px rgba(0,0,0,0.12), 0 1px 5px 0 rgba(0,0,0,0.20)',
  2: '0 6px 10px 0 rgba(0,0,0,0.14), 0 1px 18px 0 rgba(0,0,0,0.12), 0 3px 5px -1px rgba(0,0,0,0.20)',
  3: '0 12px 17px 2px rgba(0,0,0,0.14), 0 5px 22px 4px rgba(0,0,0,0.12), 0 7px 8px -4px rgba(0,0,0,0.20)',
  4: '0 24px 38px 3px rgba(0,0,0,0.14), 0 9px 46px 8px rgba(0,0,0,0.12), 0 11px 15px -7px rgba(0,0,0,0.20)',
  5: '0 0 20px 4px rgba(154,161,177,.15), 0 4px 80px -8px rgba(36,40,47,.25), 0 4px 4px -2px rgba(91,94,105,.15)',
}
