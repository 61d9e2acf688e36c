import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { DeleteMyAccount, DeleteMyAccountVariables } from '@/core/data/types'

const mutation = gql`
  mutation deleteMyAccount(
    $reason: DeleteReasonType!
    $remarks: String
    $otpVerificationToken: String!
  ) {
    DeleteMyAccount(reason: $reason, remarks: $remarks, token: $otpVerificationToken)
  }
`

export default class DeleteMyAccountMutation extends Mutation<
  DeleteMyAccount,
  DeleteMyAccountVariables
> {
  static mutation = mutation
}

export const useDeleteMyAccountMutation = mutationHook(DeleteMyAccountMutation)
