import { ObjectCardTypes, PageTypes } from '@/tracking/constants'

const cards = new Map([
  ['medium', ObjectCardTypes.BIG_CARD],
  ['small', ObjectCardTypes.SMALL_CARD],
])

/**
 * The context for all events of a story's page. Links from the phone's home screen widget have its type and content in
 * their query.
 */
export function getStoryPageTrackingPart(query: unknown) {
  const values = new URLSearchParams(typeof query === 'string' ? query : '')
  return {
    page: PageTypes.DETAIL_STORY,
    context: {
      content_type: values.get('widget_query') ?? undefined,
      content_card: cards.get(values.get('widget_type') ?? ''),
    },
  }
}
