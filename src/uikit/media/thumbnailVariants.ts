/** `heightFactor` is the height divided by the width, `ratio` the width divided by the height. */
export const thumbnailVariants = {
  square: { heightFactor: 1, ratio: 1 },
  landscape: { heightFactor: 0.75, ratio: 1.3333 },
  wide: { heightFactor: 0.5625, ratio: 1.7777 },
  wider: { heightFactor: 0.5, ratio: 2 },
  'ultra-wide': { heightFactor: 0.4, ratio: 2.5 },
  'super-ultra-wide': { heightFactor: 0.25, ratio: 4 },
  portrait: { heightFactor: 1.4, ratio: 0.714 },
} as const

export type ThumbnailVariant = keyof typeof thumbnailVariants
