import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { Unfollow, UnfollowVariables } from '@/core/data/types'
import { followFragment } from './followFragment'

const mutation = gql`
  mutation unfollow($follow: FollowInput!) {
    Unfollow(follow: $follow) { ...Follow }
  }
  ${followFragment}
`

export default class UnfollowMutation extends Mutation<Unfollow, UnfollowVariables> {
  static mutation = mutation
}

/** Not used by the app itself. */
export const useUnfollowMutation = mutationHook(UnfollowMutation)
