import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { VotePolling, VotePollingVariables } from '@/core/data/types'
import { pollingFragment } from '@/core/records/storyAddOn'

const mutation = gql`
  mutation votePolling($vote: UserVoteInput!) {
    VotePolling(vote: $vote) { ...Polling }
  }
  ${pollingFragment}
`

export default class VotePollingMutation extends Mutation<VotePolling, VotePollingVariables> {
  static mutation = mutation
}

export const useVotePollingMutation = mutationHook(VotePollingMutation)
