import { type FieldPolicy, InMemoryCache, type Reference } from '@apollo/client'
import { ApolloCacheMergingHelper } from './ApolloCacheMergingHelper'
import { dataIdFromObject } from './dataIdFromObject'
import { possibleTypes } from './possibleTypes'

const noComments: readonly Reference[] = []
const ownComments = (keyArg: string): FieldPolicy => ({
  // A field that is both read and merged is otherwise one for all arguments.
  keyArgs: [keyArg],
  read: (stored = noComments) => stored,
  merge: false,
})

/** The app's one normalised cache. */
export const cache = new InMemoryCache({
  possibleTypes,
  dataIdFromObject,
  typePolicies: {
    Story: { keyFields: story => (story.slug ? ['slug'] : undefined) },
    // They have no id, and each query selects other fields of them.
    Topic: { fields: { premiumAttributes: { merge: true } } },
    Query: {
      fields: {
        ObtainStoryStatistics: {
          read: (_stored, { args, toReference }) =>
            toReference({
              __typename: 'StoryStatistic',
              storyID: args?.storyID,
              storyType: args?.storyType || 'STORY',
            }),
        },
        FindStoryBySlug: { keyArgs: ['slug', '@connection', ['key']] },
        FindStoryFeedByPublisherID: {
          keyArgs: ['publisherID', 'size', '@connection', ['key'], '$userID'],
        },
        FindCollectionBySlug: {
          keyArgs: ['slug', 'updatedAt'],
          // A stored null says that there is no such collection.
          read: (stored, { args, toReference }) =>
            stored === undefined
              ? toReference({
                  __typename: 'Collection',
                  slug: args?.slug,
                  updatedAt: args?.updatedAt,
                })
              : stored,
        },
        FindVideoByID: recordByID('Video'),
        FindVideoStoryByID: recordByID('VideoStory'),
        FindAudioStoryByID: recordByID('AudioStory'),
        FindSnapByID: recordByID('Snap'),
        FindDailyDigestByID: recordByID('DailyDigest'),
        FindContentFeed: pagedFeed(['sortType', 'size', 'filters', 'cursorType']),
        FindTrendingStories: pagedFeed(['topicID', 'cursorType', 'size', 'userAliasID']),
        FindTrendingStoriesByChannelSlug: pagedFeed([
          'channelSlug',
          'cursorType',
          'size',
          'userAliasID',
        ]),
        FindUGCFeed: pagedFeed(['cursorType', 'size']),
        FindPersonalisedContentFeed: pagedFeed(['userAliasID', 'size', 'filters', 'cursorType']),
        CountReactionOnObject: answerOf('objectID', 'objectType'),
        FindCurrentUserReactionOnObject: answerOf('objectID', 'objectType'),
        FindAllUserVotesByUserIDAndPollingID: answerOf('userID', 'pollingID'),
        IsCurrentUserLikeObjectIDAndObjectType: answerOf('objectID', 'objectType'),
        IsUserFollowingObjectIDAndObjectType: answerOf('objectID', 'objectType'),
        GetRetriedNewCommentLoading: { read: (stored = false) => stored },
        GetNewCreatedParentComment: ownComments('storyID'),
        GetNewCreatedChildrenComment: ownComments('parentID'),
      },
    },
  },
})

/** Answers a lookup from any record that a feed or a card has already brought. */
function recordByID(__typename: string): FieldPolicy<Reference> {
  return {
    keyArgs: ['id'],
    read: (_stored, { args, toReference }) => toReference({ __typename, id: args?.id }),
  }
}

/**
 * What each row of a list asks for. Without its arguments named, a new answer for one row would have the
 * cache read those of all others anew.
 */
function answerOf(...keyArgs: string[]): FieldPolicy {
  return { keyArgs }
}

/** All pages of a feed share one growing entry. Its first page starts the list anew. */
function pagedFeed(keyArgs: string[]): FieldPolicy {
  return {
    keyArgs,
    merge: (stored, incoming, { args }) => {
      if (!incoming) return stored ?? incoming
      const isFirstPage = !args?.cursor || args.cursor === '1'
      return isFirstPage
        ? incoming
        : ApolloCacheMergingHelper.commonMergeCursorData(stored, incoming)
    },
  }
}
