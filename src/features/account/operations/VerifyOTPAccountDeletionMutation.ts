import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { VerifyOTPAccountDeletion, VerifyOTPAccountDeletionVariables } from '@/core/data/types'

const mutation = gql`
  mutation verifyOTPAccountDeletion($otp: String!) {
    VerifyOTPAccountDeletion(OTP: $otp)
  }
`

export default class VerifyOTPAccountDeletionMutation extends Mutation<
  VerifyOTPAccountDeletion,
  VerifyOTPAccountDeletionVariables
> {
  static mutation = mutation
}

export const useVerifyOTPAccountDeletionMutation = mutationHook(VerifyOTPAccountDeletionMutation)
