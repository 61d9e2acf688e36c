import type { Notification } from '@/core/data/types'
import { hasRowIn, notificationElements } from './notificationElements'

const about = (actionType: string) =>
  ({
    id: actionType,
    actionType,
    objectType: 'COMMENT',
    object: { __typename: 'Comment' },
  }) as never

test('a notification without a caption has no row', () => {
  const notifications: Notification[] = ['TOP_COMMENT', 'LIKE'].map(about)
  const keys = notificationElements(notifications, 'ACTIVITY').map(({ key }) => key)
  expect(keys).toEqual(['LIKE'])
})

test('of several daily digests only the first has a row', () => {
  const digests: Notification[] = ['newest', 'older'].map(
    id => ({ id, object: { __typename: 'DailyDigest' } }) as never,
  )
  expect(digests.filter(hasRowIn('STORY')).map(({ id }) => id)).toEqual(['newest'])
})
