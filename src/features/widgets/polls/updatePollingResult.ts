import type { ApolloCache } from '@apollo/client'
import type {
  FindAllUserVotesByUserIDAndPollingID,
  FindCurrentUser,
  HasCurrentUserVotedPolling,
  Polling,
  VotePollingVariables,
} from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { pollingFragment } from '@/core/records/storyAddOn'
import FindAllUserVotesByUserIDAndPollingIDQuery from '../operations/FindAllUserVotesByUserIDAndPollingIDQuery'
import HasCurrentUserVotedPollingQuery from '../operations/HasCurrentUserVotedPollingQuery'

type Votes = VotePollingVariables['vote']['votes']

/**
 * Returns the cache update for a vote: it increases the counts in the poll, and stores which choices the reader made.
 * The poll in the mutation's response can't be used, because its counts are from before the vote.
 */
export const updatePollingResult = (pollingID: string, votes: Votes) => (cache: ApolloCache) => {
  cache.updateFragment<Polling>(
    { id: `Polling:${pollingID}`, fragment: pollingFragment, fragmentName: 'Polling' },
    polling => polling && votes && withVotes(polling, votes),
  )
  cache.writeQuery<HasCurrentUserVotedPolling>({
    query: HasCurrentUserVotedPollingQuery.query,
    variables: { pollingID },
    data: { HasCurrentUserVotedPolling: true },
  })
  const reader = cache.readQuery<FindCurrentUser>({ query: FindCurrentUserQuery.query })
  if (reader?.FindCurrentUser)
    storeOwnVotes(cache, reader.FindCurrentUser.id, pollingID, votes ?? [])
}

function storeOwnVotes(
  cache: ApolloCache,
  userID: string,
  pollingID: string,
  votes: NonNullable<Votes>,
) {
  const { query } = FindAllUserVotesByUserIDAndPollingIDQuery
  const newVotes = votes.map(vote => ({ __typename: 'Vote' as const, ...vote }))
  cache.updateQuery<FindAllUserVotesByUserIDAndPollingID>(
    { query, variables: { pollingID, userID } },
    stored => {
      const [
        firstRecord = { __typename: 'UserVote' as const, userID, pollingID, votes: [] },
        ...otherRecords
      ] = stored?.FindAllUserVotesByUserIDAndPollingID ?? []
      const own = { ...firstRecord, votes: [...(firstRecord.votes ?? []), ...newVotes] }
      return { FindAllUserVotesByUserIDAndPollingID: [own, ...otherRecords] }
    },
  )
}

function withVotes(polling: Polling, votes: Votes): Polling {
  const isVoted = (questionID: string, choiceID: string) =>
    votes.some(vote => vote.questionID === questionID && vote.choiceID === choiceID)
  const questions = polling.questions?.map(question => ({
    ...question,
    choices:
      question.choices?.map(choice =>
        isVoted(question.id, choice.id) ? { ...choice, stats: (choice.stats ?? 0) + 1 } : choice,
      ) ?? null,
  }))
  return { ...polling, questions: questions ?? null }
}
