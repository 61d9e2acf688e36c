/** The types of a story document's elements, as stored. */
export const ElementType = {
  PARAGRAPH: 'paragraph',
  HEADING_LARGE: 'heading-large',
  HEADING_MEDIUM: 'heading-medium',
  HEADING_MINOR_SUBTITLE: 'heading-minor-subtitle',
  LINK: 'link',
  QUOTE: 'quote',
  BIG_QUOTE: 'big-quote',
  NUMBERED_LIST: 'numbered-list',
  BULLETED_LIST: 'bulleted-list',
  LIST_ITEM: 'list-item',
  FIGURE: 'figure',
  IMAGE: 'image',
  IMAGE_CAPTION: 'caption',
  GALLERY: 'gallery',
  EXTERNAL_URL: 'external_url',
  LORVANTA_POST: 'lorvanta_post',
  FACEBOOK: 'facebook',
  FACEBOOK_VIDEO: 'facebook_video',
  INSTAGRAM: 'instagram',
  TWITTER: 'twitter',
  YOUTUBE: 'youtube',
  INTERNAL_VIDEO: 'internal_video',
  VIDEO_STORY: 'video_story',
  BACAJUGA: 'bacajuga',
  COLLECTION: 'collection',
  TABLE: 'table',
  TABLE_OF_CONTENT: 'table-of-content',
  FAQ: 'faq',
  SEO_HOW_TO: 'how_to',
  SEO_RECIPE: 'recipe',
  QNA: 'qna',
  SPOTLIGHT: 'spotlight',
  CTA_CARD: 'cta_card',
  VIDEO: 'video',
  COMMENT_MENTION: 'comment-mention',
  COMMENT_URL: 'comment-url',
} as const

export type ElementType = (typeof ElementType)[keyof typeof ElementType]

/** Types of the decorations with which editing plugins highlight parts of a text. */
export const RangeType = {
  TYPO: 'typo-range',
  COMMENT_MENTIONING: 'comment-mentioning-range',
} as const

/** Inline elements: they are part of a block's text. */
export const INLINES: readonly string[] = [ElementType.LINK, 'typo']

/** Elements whose content is in their fields rather than in editable text. Not used by the app itself. */
export const VOIDS: readonly string[] = [
  ElementType.IMAGE,
  ElementType.FACEBOOK,
  ElementType.FACEBOOK_VIDEO,
  ElementType.FAQ,
  ElementType.INSTAGRAM,
  'kitabisa',
  ElementType.EXTERNAL_URL,
  ElementType.LORVANTA_POST,
  ElementType.TWITTER,
  ElementType.VIDEO,
  ElementType.YOUTUBE,
  ElementType.BACAJUGA,
  ElementType.QNA,
  ElementType.GALLERY,
  ElementType.COLLECTION,
  ElementType.SEO_RECIPE,
  ElementType.TABLE,
  ElementType.TABLE_OF_CONTENT,
]
