import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { ResendNewUserEmail, ResendNewUserEmailVariables } from '@/core/data/types'

const mutation = gql`
  mutation resendNewUserEmail($userID: ID!, $email: String!) {
    ResendNewUserEmail(userID: $userID, email: $email)
  }
`

export default class ResendNewUserEmailMutation extends Mutation<
  ResendNewUserEmail,
  ResendNewUserEmailVariables
> {
  static mutation = mutation
}

export const useResendNewUserEmailMutation = mutationHook(ResendNewUserEmailMutation)
