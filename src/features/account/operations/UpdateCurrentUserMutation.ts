import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { UpdateCurrentUser, UpdateCurrentUserVariables } from '@/core/data/types'
import { userFragment } from '@/core/records/user'

const mutation = gql`
  mutation updateCurrentUser($user: UserUpdate!) {
    UpdateCurrentUser(user: $user) { ...User }
  }
  ${userFragment}
`

export default class UpdateCurrentUserMutation extends Mutation<
  UpdateCurrentUser,
  UpdateCurrentUserVariables
> {
  static mutation = mutation
}

export const useUpdateCurrentUserMutation = mutationHook(UpdateCurrentUserMutation)
