import type { InternalTags } from '@/core/data/schemaTypes'
import { ElementType } from '@/document/ElementType'
import type { EditingElement } from '@/document/editingNodes'
import { isLorvantaStory } from '@/shell/sharedUtils/ownSiteLinks'
import type { StoryValue } from '../bridge/messages'
import { hasElement } from './storyDocument'

const ofType =
  (...types: string[]) =>
  ({ type }: EditingElement) =>
    types.includes(type)

const isOwnStory = ({ type, url }: EditingElement) =>
  type === ElementType.LORVANTA_POST ||
  (type === ElementType.EXTERNAL_URL && typeof url === 'string' && isLorvantaStory(url))

const rules: [InternalTags, (element: EditingElement) => boolean][] = [
  ['FAQ', ofType(ElementType.FAQ)],
  ['HOW_TO', ofType(ElementType.SEO_HOW_TO)],
  ['HAS_MANUAL_EMBED_STORY', isOwnStory],
  ['HAS_BACA_JUGA', ofType(ElementType.BACAJUGA)],
  ['HAS_SMALL_QUOTE', ofType(ElementType.QUOTE)],
  ['HAS_BIG_QUOTE', ofType(ElementType.BIG_QUOTE)],
  ['HAS_TABLE', ofType(ElementType.TABLE)],
  ['HAS_HYPERLINK', ofType(ElementType.LINK)],
  ['HAS_SUBTITLE', ofType(ElementType.HEADING_MEDIUM)],
  ['HAS_ORDERED_LIST', ofType(ElementType.NUMBERED_LIST)],
  ['HAS_UNORDERED_LIST', ofType(ElementType.BULLETED_LIST)],
  [
    'HAS_VIDEO',
    ofType(ElementType.INTERNAL_VIDEO, ElementType.YOUTUBE, ElementType.FACEBOOK_VIDEO),
  ],
  ['HAS_TABLE_OF_CONTENT', ofType(ElementType.TABLE_OF_CONTENT)],
  ['HAS_VIDEO_STORY', ofType(ElementType.VIDEO_STORY)],
  ['HAS_CTA_CARD', ofType(ElementType.CTA_CARD)],
  ['HAS_SPOTLIGHT', ofType(ElementType.SPOTLIGHT)],
  ['HAS_QNA', ofType(ElementType.QNA)],
]

/**
 * Returns the tags that show the newsroom which kinds of elements the story has. Stored tags that have no rule here,
 * such as the one for a disturbing picture, are included unchanged.
 */
export const getInternalTags = (value: StoryValue, stored?: InternalTags[] | null) => [
  ...rules.filter(([, rule]) => hasElement(rule)(value)).map(([tag]) => tag),
  ...(stored ?? []).filter(tag => !rules.some(([tagWithRule]) => tagWithRule === tag)),
]
