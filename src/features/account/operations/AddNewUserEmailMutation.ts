import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { AddNewUserEmail, AddNewUserEmailVariables } from '@/core/data/types'
import { userFragment } from '@/core/records/user'

const mutation = gql`
  mutation addNewUserEmail($userID: ID!, $email: String!) {
    AddNewUserEmail(userID: $userID, email: $email) { ...User }
  }
  ${userFragment}
`

export default class AddNewUserEmailMutation extends Mutation<
  AddNewUserEmail,
  AddNewUserEmailVariables
> {
  static mutation = mutation
}

export const useAddNewUserEmailMutation = mutationHook(AddNewUserEmailMutation)
