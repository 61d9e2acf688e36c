import { getStoryPageTrackingPart } from '../getStoryPageTrackingPart'
import { orderFooterSections } from './orderFooterSections'
import { getRowOfQuery } from './useScrollToLinkedRow'

const ordinary = {
  isRunningNews: false,
  isPremium: false,
  hasChannel: true,
  hasCollection: false,
  hasComments: true,
}

test.each([
  [
    'an ordinary story',
    {},
    'RELATED_RUNNING_NEWS RELATED_STORIES WIDGET TRENDING VIDEO_STORY LORVANTA_PLUS COMMENTS',
  ],
  [
    'one without a channel',
    { hasChannel: false },
    'RELATED_RUNNING_NEWS RELATED_STORIES WIDGET VIDEO_STORY LORVANTA_PLUS COMMENTS',
  ],
  [
    'breaking news without comments',
    { isRunningNews: true, hasComments: false },
    'RELATED_RUNNING_NEWS WIDGET TRENDING VIDEO_STORY LORVANTA_PLUS',
  ],
  [
    'a premium story',
    { isPremium: true, hasCollection: true },
    'RELATED_LORVANTA_PLUS_STORIES PREV_NEXT_STORY COMMENTS',
  ],
  ['a premium story whose collection isn’t there', { isPremium: true }, 'COMMENTS'],
])('%s is followed by its sections in order', (_name, facts, order) => {
  expect(orderFooterSections({ ...ordinary, ...facts }).join(' ')).toBe(order)
})

test.each([
  ['scrollToIndex=12&utm_source=a', 12],
  ['?a=1&scrollToIndex=0', 0],
  ['scrollToIndex=akhir', undefined],
  ['notification_id=3', undefined],
  [undefined, undefined],
])('the query %s leads to row %s', (query, row) => expect(getRowOfQuery(query)).toBe(row))

test.each([
  ['utm_source=widget&widget_query=trending&widget_type=small', 'trending', 'small_card'],
  ['widget_type=medium', undefined, 'big_card'],
  ['widget_type=constructor', undefined, undefined],
])(
  'the query %s has the type and card of the home screen widget',
  (query, content_type, content_card) => {
    expect(getStoryPageTrackingPart(query).context).toEqual({ content_type, content_card })
  },
)
