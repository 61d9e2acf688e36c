/** One notification of every kind that the app draws, newest first, for each ready reader. */
export function createNotifications(clock, content) {
  const { accounts, writers, publishers, videoStories, collections, quickStories } = content
  const stories = content.stories.filter(({ isHidden }) => !isHidden)
  const own = stories.find(story => !story.publisher)
  return new Map(
    accounts.map(({ user }) => {
      const comment = content.commentsOf(stories[1].id)[0] ?? content.commentsOf(stories[4].id)[0]
      const invitation = {
        __typename: 'PublisherUserInvitation',
        id: `undangan-${user.id}`,
        publisher: publishers[6],
        email: user.email,
        userID: user.id,
        user,
        statusJoin: 'PENDING',
        level: 'WRITER',
        createdAt: clock.ago({ hours: 30 }),
      }
      const draft = {
        __typename: 'Draft',
        id: 'draf-lama',
        title: 'Catatan dari Peron Dua',
        slug: 'catatan-dari-peron-dua',
        attributes: { __typename: 'DraftAttributes', isShowOnApp: true, isShowOnWeb: true },
      }
      const submission = status => ({
        __typename: 'StoryPublicationSubmission',
        id: `kiriman-${status.toLowerCase()}-${user.id}`,
        status,
        verdict: status === 'REJECTED' ? 'REJECTED_SPAM' : 'APPROVED',
        draft,
        story: status === 'APPROVED' ? own : null,
        remark: 'Terima kasih sudah mengirim.',
        createdAt: clock.ago({ hours: 26 }),
      })
      const rows = [
        [
          'RUNNING_NEWS_UPDATE',
          'COLLECTION',
          collections.find(({ slug }) => slug === 'letusan-gunung-sanggara'),
        ],
        ['COMMENT', 'COMMENT', comment],
        ['LIKE', 'STORY', own],
        ['FOLLOW', 'USER', writers[3]],
        ['EDITORIAL_STORY_RECOMMENDATION', 'STORY', stories[2]],
        ['MENTION', 'COMMENT', comment],
        ['SEGMENTED_CHANNEL_NOTIFICATION', 'STORY', stories[5]],
        ['DAILY_DIGEST', 'DAILY_DIGEST', content.digests[0]],
        ['CREATE_PUBLISHER_USER_INVITATION', 'PUBLISHER_USER_INVITATION', invitation],
        [
          'APPROVE_STORY_PUBLICATION_SUBMISSION',
          'STORY_PUBLICATION_SUBMISSION',
          submission('APPROVED'),
        ],
        [
          'REJECT_STORY_PUBLICATION_SUBMISSION',
          'STORY_PUBLICATION_SUBMISSION',
          submission('REJECTED'),
        ],
        [
          'PINNED_COMMENT',
          'PINNED_COMMENT',
          { __typename: 'PinnedComment', pinnedBy: 'AUTHOR', pinnedObject: comment },
        ],
        ['TOP_COMMENT', 'COMMENT', comment],
        ['EDITORS_PICK', 'STORY', stories[8]],
        [
          'COLLECTION_STORY_NOTIFICATION',
          'STORY',
          stories.find(({ collection }) => collection?.category === 'LORVANTAPLUS'),
        ],
        ['LIKE', 'VIDEO_STORY', videoStories[0]],
        ['LIKE', 'QUICK_STORY', quickStories[0]],
        ['USER_REACTION', 'STORY', own],
        ['REPORT', 'STORY', own],
        ['STICKY_STORY', 'STORY', stories[11]],
      ]
      const notifications = rows
        .filter(([, , object]) => object)
        .map(([actionType, objectType, object], index) => ({
          __typename: 'Notification',
          id: `notif-${user.id}-${index + 1}`,
          createdAt: clock.ago({ minutes: 12 + index * 190 }),
          objectType,
          object,
          actionType,
          actionID: `aksi-${index + 1}`,
          isSeen: index > 5,
          actionObject:
            actionType === 'REPORT'
              ? {
                  __typename: 'Report',
                  id: 'laporan-1',
                  description: 'Judulnya menyesatkan',
                  type: 'OTHERS',
                  userID: writers[7].id,
                }
              : null,
          toUser: user,
          fromUser: writers[(index * 5 + 3) % writers.length],
        }))
      return [user.id, { notifications, invitation }]
    }),
  )
}
