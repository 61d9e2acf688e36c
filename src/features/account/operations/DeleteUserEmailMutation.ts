import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { DeleteUserEmail, DeleteUserEmailVariables } from '@/core/data/types'
import { userFragment } from '@/core/records/user'

const mutation = gql`
  mutation deleteUserEmail($userID: ID!, $email: String!) {
    DeleteUserEmail(userID: $userID, email: $email) { ...User }
  }
  ${userFragment}
`

export default class DeleteUserEmailMutation extends Mutation<
  DeleteUserEmail,
  DeleteUserEmailVariables
> {
  static mutation = mutation
}

export const useDeleteUserEmailMutation = mutationHook(DeleteUserEmailMutation)
