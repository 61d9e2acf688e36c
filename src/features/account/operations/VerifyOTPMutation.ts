import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { VerifyOTP, VerifyOTPVariables } from '@/core/data/types'

const mutation = gql`
  mutation verifyOTP($input: VerifyOTPInput!) {
    VerifyOTP(input: $input) {
      users { __typename id name email createdAt updatedAt }
      token
    }
  }
`

export default class VerifyOTPMutation extends Mutation<VerifyOTP, VerifyOTPVariables> {
  static mutation = mutation
}

export const useVerifyOTPMutation = mutationHook(VerifyOTPMutation)
