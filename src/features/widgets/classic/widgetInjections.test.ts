import type { ChannelWidget } from '@/core/data/types'
import { isWidgetActive } from './isWidgetActive'
import { mapWidgetInjections } from './widgetInjections'

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString()

test.each([
  ['SCHEDULE', -60, 60, true],
  ['SCHEDULE', -60, -2, false],
  ['SCHEDULE', 30, 60, false],
  ['SCHEDULE', -60, null, false],
  ['ACTIVE_IMMEDIATELY', -60, -30, true],
  ['DEACTIVATE_IMMEDIATELY', -60, 60, false],
] as const)('%s from second %i to %p is active: %p', (type, start, end, isActive) => {
  expect(isWidgetActive(type, inSeconds(start), end === null ? null : inSeconds(end))).toBe(
    isActive,
  )
})

const createPlacement = (id: string, __typename: string, scheduleType = 'ACTIVE_IMMEDIATELY') =>
  ({ channelWidgetDetail: { id, scheduleType, widgetDetail: { __typename } } }) as ChannelWidget
const video = createPlacement('video', 'VideoWidget')
const polls = createPlacement('polls', 'PollingSectionWidget')
const withdrawn = createPlacement('withdrawn', 'PollingSectionWidget', 'DEACTIVATE_IMMEDIATELY')

// "polling" is the empty row that replaces the feed's placeholder.
test.each([
  ['the home page', { channelWidgets: [video, polls] }, '1 video, 20 polls'],
  ['a channel', { channelWidgets: [polls, video], channelID: '3' }, '5 polls, 0 video'],
  ['a channel without polls', { channelWidgets: [video], channelID: '3' }, '0 video, 5 polling'],
  [
    'a home page without active widgets',
    { channelWidgets: [withdrawn, createPlacement('new', 'Other')] },
    '20 polling',
  ],
  ['a story without polls', { channelWidgets: [withdrawn], isStoryPage: true }, ''],
])('the rows of the editors’ widgets on %s', (_name, page, rows) => {
  const pairs = mapWidgetInjections(page)
  expect(pairs.map(([row, { key }]) => `${row} ${key}`).join(', ')).toBe(rows)
})
