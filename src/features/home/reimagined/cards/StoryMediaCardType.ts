/** The layouts of a story's card. */
export const StoryMediaCardType = {
  MEDIA_CARD: 'media-card',
  HERO_MEDIA_CARD: 'hero-media-card',
  SMALL_HERO_MEDIA_CARD: 'small-hero-media-card',
  IMAGE_MEDIA_CARD: 'image-media-card',
} as const

export type StoryMediaCardType = (typeof StoryMediaCardType)[keyof typeof StoryMediaCardType]
