import type { ApolloClient } from '@apollo/client'
import type { NavigationAction } from '@react-navigation/native'
import { AuthHelper } from '@/core/data/AuthHelper'
import type { ReplayableAction, ReplayableActionName } from '@/core/data/ReplayableAction'
import type * as Types from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { blockOrUnblock } from '@/features/comments/blockOrUnblock'
import { chooseReaction } from '@/features/comments/chooseReaction'
import AnswerFormMutation from '@/features/comments/operations/AnswerFormMutation'
import CreateCommentMutation from '@/features/comments/operations/CreateCommentMutation'
import CreateLikeMutation from '@/features/comments/operations/CreateLikeMutation'
import CreateReportMutation from '@/features/comments/operations/CreateReportMutation'
import { compactCommentFragment } from '@/features/comments/operations/commentFragments'
import DeleteCommentByIDMutation from '@/features/comments/operations/DeleteCommentByIDMutation'
import HasCurrentUserSubmittedAnswerQuery from '@/features/comments/operations/HasCurrentUserSubmittedAnswerQuery'
import UnlikeMutation from '@/features/comments/operations/UnlikeMutation'
import { setPublished } from '@/features/comments/unsentComments'
import { showSending, updateCacheComment } from '@/features/comments/updateCacheComment'
import { writeLike } from '@/features/comments/writeLike'
import { followOrUnfollow } from '@/features/sharing/followOrUnfollow'
import { updateFollowingStatusCache } from '@/features/sharing/updateFollowingStatusCache'
import FindAllUserVotesByUserIDAndPollingIDQuery from '@/features/widgets/operations/FindAllUserVotesByUserIDAndPollingIDQuery'
import VotePollingMutation from '@/features/widgets/operations/VotePollingMutation'
import { updatePollingResult } from '@/features/widgets/polls/updatePollingResult'
import { RouteActions } from '@/navigation/routes'

interface Replay {
  client: ApolloClient
  alert: {
    triggerAlert(alert: {
      message: string
      position: 'sticky'
      variant: 'success' | 'danger'
    }): void
  }
  navigation: {
    getCurrentRoute(): { name: string } | undefined
    dispatch(action: NavigationAction): void
  }
}

const REPORT_PAUSE = 500

/**
 * Replays the mutation that the server rejected before the login or before the agreement to the terms. If another
 * reader has logged in, the mutation is discarded. A failure isn't thrown: the screens then still show the state from
 * before the mutation.
 */
export async function executeRetryAction(
  { actionName, variables, notice, readerID }: ReplayableAction,
  client: ApolloClient,
  alert: Replay['alert'],
  navigation: Replay['navigation'],
) {
  if (AuthHelper.isPreviousReader(readerID)) return
  try {
    await replays[actionName]?.(variables as never, { client, alert, navigation })
    if (notice) alert.triggerAlert({ message: notice, position: 'sticky', variant: 'success' })
  } catch {
    // The reader can press the button again.
  }
}

const replays: Record<ReplayableActionName, (variables: never, replay: Replay) => Promise<void>> = {
  async POLLING({ vote }: Types.VotePollingVariables, { client }) {
    if (!vote) return
    const { pollingID, votes } = vote
    const reader = client.readQuery<Types.FindCurrentUser>({ query: FindCurrentUserQuery.query })
    const userID = reader?.FindCurrentUser?.id
    await client.mutate<Types.VotePolling, Types.VotePollingVariables>({
      mutation: VotePollingMutation.mutation,
      variables: { vote: { pollingID, votes } },
      update: updatePollingResult(pollingID, votes),
      // A race: after the login the screens fetch the reader's votes, and the response may not contain this vote yet.
      // So the votes are fetched again after the mutation.
      refetchQueries: userID
        ? [
            {
              query: FindAllUserVotesByUserIDAndPollingIDQuery.query,
              variables: { pollingID, userID },
              context: { queryDeduplication: false },
            },
          ]
        : [],
    })
  },

  FOLLOW: (variables: Types.FollowOperationVariables, replay) => follow(variables, replay, true),
  UNFOLLOW: (variables: Types.FollowOperationVariables, replay) => follow(variables, replay, false),

  LIKE: (variables: Types.CreateLikeVariables, replay) => like(variables, replay, true),
  UNLIKE: (variables: Types.CreateLikeVariables, replay) => like(variables, replay, false),

  CREATE_REACTION: ({ reactionType, ...object }: Types.CreateReactionVariables, { client }) =>
    chooseReaction(client, { ...object, stored: undefined, chosen: reactionType }),
  DELETE_REACTION: ({ reactionType, ...object }: Types.DeleteReactionVariables, { client }) =>
    chooseReaction(client, { ...object, stored: reactionType, chosen: undefined }),

  async CREATE_COMMENT({ comment }: Types.CreateCommentVariables, { client }) {
    if (!comment) return
    const { storyID, document, parentID, mentionedUserIDs, storyType } = comment
    showSending(client, storyID, true)
    try {
      await client.mutate<Types.CreateComment, Types.CreateCommentVariables>({
        mutation: CreateCommentMutation.mutation,
        variables: { comment: { storyID, document, parentID, mentionedUserIDs, storyType } },
        update: (_cache, { data }) =>
          updateCacheComment({
            comment: data?.CreateComment,
            client,
            storyID,
            storyType: storyType ?? 'STORY',
          }),
      })
      setPublished(comment)
    } finally {
      showSending(client, storyID, false)
    }
  },

  async DELETE_COMMENT(variables: Types.DeleteCommentByIDVariables, { client }) {
    if (!variables.objectID) return
    await client.mutate<Types.DeleteCommentByID, Types.DeleteCommentByIDVariables>({
      mutation: DeleteCommentByIDMutation.mutation,
      variables,
      update(cache, { data }) {
        if (!data?.DeleteCommentByID) return
        cache.updateFragment<Types.CompactComment>(
          {
            id: `Comment:${data.DeleteCommentByID.id}`,
            fragment: compactCommentFragment,
            fragmentName: 'CompactComment',
          },
          comment => comment && { ...comment, deletedAt: new Date().toLocaleString() },
        )
      },
    })
  },

  async CREATE_REPORT({ report }: Types.CreateReportVariables, { client, navigation }) {
    if (!report) return
    const { type, objectType, objectID, description } = report
    await client.mutate<Types.CreateReport, Types.CreateReportVariables>({
      mutation: CreateReportMutation.mutation,
      variables: { report: { type, objectType, objectID, description } },
      update(_cache, { data }) {
        if (!data?.CreateReport?.id) return
        const result = { type: objectType, value: type?.toLowerCase() ?? '' }
        setTimeout(() => {
          // The reader may have left the `Report` page already.
          if (navigation.getCurrentRoute()?.name !== 'Report') return
          navigation.dispatch(RouteActions.replace('ReportSuccess', result))
        }, REPORT_PAUSE)
      },
    })
  },

  async ANSWER_FORM(variables: Types.AnswerFormVariables, { client }) {
    if (!variables.answers) return
    await client.mutate<Types.AnswerForm, Types.AnswerFormVariables>({
      mutation: AnswerFormMutation.mutation,
      variables,
      update(cache, { data }) {
        if (!data?.AnswerForm) return
        cache.writeQuery<Types.HasCurrentUserSubmittedAnswer>({
          query: HasCurrentUserSubmittedAnswerQuery.query,
          variables: { objectID: variables.answers.formID },
          data: { HasCurrentUserSubmittedAnswer: true },
        })
      },
    })
  },

  BLOCK_USER: (variables: Types.BlockUserVariables, replay) => block(variables, replay, true),
  UNBLOCK_USER: (variables: Types.UnblockUserVariables, replay) => block(variables, replay, false),
}

async function block(
  { userID }: Types.BlockUserVariables,
  { client, alert }: Replay,
  isBlocked: boolean,
) {
  const notice = userID && (await blockOrUnblock(client, userID, isBlocked))
  if (notice) alert.triggerAlert({ ...notice, position: 'sticky' })
}

async function follow(
  { follow: followed }: Types.FollowOperationVariables,
  { client, alert }: Replay,
  isFollowing: boolean,
) {
  if (!followed) return
  const { objectID, objectType } = followed
  const next = { objectID, objectType, isFollowing }
  await followOrUnfollow(
    client,
    { ...next, update: updateFollowingStatusCache(next) },
    alert.triggerAlert,
  )
}

async function like(
  { like: liked }: Types.CreateLikeVariables,
  { client }: Replay,
  isLiking: boolean,
) {
  if (!liked) return
  const { objectID, objectType } = liked
  await client.mutate({
    mutation: isLiking ? CreateLikeMutation.mutation : UnlikeMutation.mutation,
    variables: { like: { objectID, objectType } },
    update: cache =>
      writeLike(
        cache,
        { objectID, objectType },
        { flag: isLiking, count: known => known + (isLiking ? 1 : -1) },
      ),
  })
}
