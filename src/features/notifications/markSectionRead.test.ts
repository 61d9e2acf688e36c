import type { FindCurrentUserNotificationFeed } from '@/core/data/types'
import { mockClient } from '@/testing/mockClient'
import { getOptimisticData, markSectionRead } from './markSectionRead'
import { firstPageOf, getNotificationFilter, sectionOfQuery } from './notificationSections'
import FindCurrentUserNotificationFeedQuery from './operations/FindCurrentUserNotificationFeedQuery'

test('marks each notification of the section, without writing the whole feed again', async () => {
  const { client, cache } = mockClient({
    findCurrentUserNotificationFeed: {
      FindCurrentUserNotificationFeed: {
        edges: [
          { __typename: 'Notification', id: '1', isSeen: false },
          { __typename: 'Notification', id: '2', isSeen: true },
          { __typename: 'Notification', id: '3', isSeen: false },
        ],
      },
    },
    MarkReadAllUnreadNotificationsV2: { MarkReadAllUnreadNotificationsV2: true },
  })
  const feed = {
    query: FindCurrentUserNotificationFeedQuery.query,
    variables: firstPageOf('STORY'),
  }
  const readSeen = () =>
    cache
      .readQuery<FindCurrentUserNotificationFeed>(feed, true)
      ?.FindCurrentUserNotificationFeed?.edges.map(({ isSeen }) => isSeen)
  await client.query(feed)
  expect(readSeen()).toEqual([false, true, false])

  const write = jest.spyOn(cache, 'write')
  await new Promise<void>(resolve => {
    // Called at once, and again after the response.
    const callback = jest.fn(resolve).mockImplementationOnce(() => {})
    const filters = getNotificationFilter('STORY')
    markSectionRead(client, { section: 'STORY', filters, callback })
  })
  expect(readSeen()).toEqual([true, true, true])
  expect(write.mock.calls.filter(([{ query }]) => query === feed.query)).toEqual([])
})

test.each([
  ['STORY', false, { all: 3, activity: 3, story: 0 }],
  ['ACTIVITY', false, { all: 4, activity: 0, story: 4 }],
  ['STORY', true, { all: 0, activity: 0, story: 0 }],
] as const)('marking %s read (by a change of tab: %s) leaves %o', (section, isChangeTab, left) => {
  expect(getOptimisticData({ story: 4, activity: 3 }, section, isChangeTab)).toEqual(left)
})

test.each([
  ['?tab=activity', 'ACTIVITY'],
  ['tab=Activity', 'ACTIVITY'],
  ['tab=activity&tab=activity', 'STORY'],
  [undefined, 'STORY'],
])('the query string %s opens the section %s', (query, section) => {
  expect(sectionOfQuery(query)).toBe(section)
})
