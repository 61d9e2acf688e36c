export type SectionKind =
  | 'RELATED_RUNNING_NEWS'
  | 'RELATED_STORIES'
  | 'WIDGET'
  | 'TRENDING'
  | 'VIDEO_STORY'
  | 'LORVANTA_PLUS'
  | 'RELATED_LORVANTA_PLUS_STORIES'
  | 'PREV_NEXT_STORY'
  | 'COMMENTS'

interface StoryFacts {
  isRunningNews: boolean
  isPremium: boolean
  hasChannel: boolean
  /** Whether the collection of a premium story has loaded. */
  hasCollection: boolean
  hasComments: boolean
}

/** The sections below a story, from top to bottom. */
export function orderFooterSections(facts: StoryFacts): SectionKind[] {
  const kinds = facts.isPremium ? orderForPremium(facts) : orderForOrdinary(facts)
  return facts.hasComments ? [...kinds, 'COMMENTS'] : kinds
}

const orderForPremium = ({ hasCollection }: StoryFacts): SectionKind[] =>
  hasCollection ? ['RELATED_LORVANTA_PLUS_STORIES', 'PREV_NEXT_STORY'] : []

const orderForOrdinary = ({ isRunningNews, hasChannel }: StoryFacts): SectionKind[] => [
  'RELATED_RUNNING_NEWS',
  ...(isRunningNews ? [] : (['RELATED_STORIES'] as const)),
  'WIDGET',
  ...(hasChannel ? (['TRENDING'] as const) : []),
  'VIDEO_STORY',
  'LORVANTA_PLUS',
]
