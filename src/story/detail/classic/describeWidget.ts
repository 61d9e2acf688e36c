import { ObjectCardTypes } from '@/tracking/constants'

const cards = new Map([
  ['medium', ObjectCardTypes.BIG_CARD],
  ['small', ObjectCardTypes.SMALL_CARD],
])

/** The phone's widget says in its links what it showed. */
export function describeWidget(query: unknown) {
  const values = new URLSearchParams(typeof query === 'string' ? query : '')
  return {
    content_type: values.get('widget_query') ?? undefined,
    content_card: cards.get(values.get('widget_type') ?? ''),
  }
}
