import type { Notification } from '@/core/data/types'
import { getAvatarTarget } from '../avatar'
import { generateNotificationLink } from './generateNotificationLink'

const author = { username: 'sari' }
const story = { __typename: 'Story', slug: 'kabar', author, publisher: { slug: 'warta' } }
const video = { __typename: 'VideoStory', id: 'v1', author }
const commentOn = (object: object) => ({ __typename: 'Comment', id: 'c1', object })
const invitation = {
  __typename: 'PublisherUserInvitation',
  publisherObject: { slug: 'warta', name: 'Warta Kota Kita' },
}

const notification = (actionType: string, objectType: string, object: object) =>
  ({
    actionType,
    objectType,
    object,
    actionID: 'c2',
    fromUser: { username: 'budi' },
    toUser: author,
  }) as Notification

// biome-ignore format: a table
test.each([
  ['LIKE', 'STORY', story, '/warta/kabar'],
  ['REPORT', 'VIDEO_STORY', video, '/sari/video/v1'],
  ['COMMENT', 'STORY', story, '/warta/response/kabar?highlighted_comment=c2'],
  ['COMMENT', 'COMMENT', commentOn(video), '/sari/video/v1?highlighted_comment=c1'],
  ['MENTION', 'COMMENT', commentOn({ __typename: 'QuickStory', slug: 'kilat' }), '/quickpost/kilat?highlighted_comment=c1'],
  ['REPORT', 'COMMENT', commentOn({ __typename: 'AudioStory', id: 'a1' }), '/audio-story/a1'],
  ['PINNED_COMMENT', 'PINNED_COMMENT', { __typename: 'PinnedComment', pinnedObject: commentOn(story) }, '/warta/response/kabar?highlighted_comment=c1'],
  ['FOLLOW', 'USER', { __typename: 'User' }, '/budi'],
  ['INVITE_PUBLISHER_OWNER', 'PUBLISHER_USER_INVITATION', invitation, '/warta'],
  ['APPROVE_STORY_PUBLICATION_SUBMISSION', 'STORY_PUBLICATION_SUBMISSION', { __typename: 'StoryPublicationSubmission', story }, '/sari/kabar'],
  ['REJECT_STORY_PUBLICATION_SUBMISSION', 'STORY_PUBLICATION_SUBMISSION', {}, '/my-content/rejected'],
  ['RUNNING_NEWS_UPDATE', 'COLLECTION', { __typename: 'Collection', slug: 'letusan' }, '/breakingnews/letusan'],
  ['TOP_COMMENT', 'COMMENT', commentOn(story), '/404'],
  ['LIKE', 'COMMENT', story, '/404'],
])('%s of a %s opens the right path', (action, type, object, path) => {
  expect(generateNotificationLink(notification(action, type, object))).toBe(path)
})

test("an invitation's picture opens the publisher by its slug, not by its name", () => {
  const row = notification('INVITE_PUBLISHER_WRITER', 'PUBLISHER_USER_INVITATION', invitation)
  expect(getAvatarTarget(row, false, generateNotificationLink(row))).toBe('/warta')
})
