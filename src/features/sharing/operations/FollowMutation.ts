import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { FollowOperation, FollowOperationVariables } from '@/core/data/types'
import { followFragment } from './followFragment'

const mutation = gql`
  mutation follow($follow: FollowInput!) {
    Follow(follow: $follow) { ...Follow }
  }
  ${followFragment}
`

export default class FollowMutation extends Mutation<FollowOperation, FollowOperationVariables> {
  static mutation = mutation
}

/** Not used by the app itself. */
export const useFollowMutation = mutationHook(FollowMutation)
