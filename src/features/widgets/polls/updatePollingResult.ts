import type { ApolloCache } from '@apollo/client'
import type { HasCurrentUserVotedPolling, Polling, VotePollingVariables } from '@/core/data/types'
import { pollingFragment } from '@/core/records/storyAddOn'
import HasCurrentUserVotedPollingQuery from '../operations/HasCurrentUserVotedPollingQuery'

type Votes = VotePollingVariables['vote']['votes']

/**
 * The cache update of a vote: counts it on the chosen answers and marks the poll as voted. The poll
 * that the server answers with has the counts from before the vote.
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
