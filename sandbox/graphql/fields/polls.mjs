/*
 * Records poll votes and form answers in the shared `world` maps and tells readers what they have
 * already sent. Both maps use the key from voteKey, which joins the reader with the poll or form,
 * so a reader has at most one entry for each. The mutations check the agreement to the terms
 * first, then refuse a second entry, and only then write.
 */
import { internal, notFound } from '../apiError.mjs'
import { requireAgreedReader, requireReader } from '../guards.mjs'

const voteKey = (userID, pollingID) => `${userID} ${pollingID}`

export const Query = {
  HasCurrentUserVotedPolling: (_source, { pollingID }, context) =>
    context.world.votes.has(voteKey(requireReader(context).id, pollingID)),
  // Without a vote the lookup gives [undefined], which the filter turns into an empty list.
  FindAllUserVotesByUserIDAndPollingID: (_source, { userID, pollingID }, { world }) =>
    [world.votes.get(voteKey(userID, pollingID))].filter(Boolean),
  FindFormByID: (_source, { id }, { world }) => world.forms.find(entry => entry.id === id),
  HasCurrentUserSubmittedAnswer: (_source, { objectID }, context) =>
    context.world.answers.has(voteKey(requireReader(context).id, objectID)),
}

export const Mutation = {
  /**
   * The response has the counts without this vote, because the app adds the reader's own vote itself. Later requests
   * include it.
   */
  VotePolling(_source, { vote }, context) {
    const reader = requireAgreedReader(context)
    const { world } = context
    const polling = world.polls.find(({ id }) => id === vote.pollingID)
    if (!polling) throw notFound('polling')
    const key = voteKey(reader.id, polling.id)
    if (world.votes.has(key)) throw internal('Internal: user already voted')
    // The loop below raises choice.stats in place on the shared poll. Without this deep copy,
    // taken first, the response would include the new vote.
    const before = structuredClone(polling)
    for (const { questionID, choiceID } of vote.votes) {
      const question = polling.questions.find(({ id }) => id === questionID)
      // An unknown question leaves `choice` undefined as well, so both cases end in the same
      // error.
      const choice = question?.choices.find(({ id }) => id === choiceID)
      if (!choice) throw notFound('choice')
      choice.stats += 1
    }
    world.votes.set(key, {
      __typename: 'UserVote',
      userID: reader.id,
      pollingID: polling.id,
      votes: vote.votes.map(entry => ({ __typename: 'Vote', ...entry })),
    })
    return before
  },
  AnswerForm(_source, { answers }, context) {
    const reader = requireAgreedReader(context)
    const key = voteKey(reader.id, answers.formID)
    if (context.world.answers.has(key))
      throw internal('rpc error: code = Internal desc = data exist')
    context.world.answers.set(key, answers.answers)
    return true
  },
}
