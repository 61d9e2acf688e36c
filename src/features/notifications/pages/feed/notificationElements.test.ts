import type { Notification } from '@/core/data/types'
import { notificationElements } from './notificationElements'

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
