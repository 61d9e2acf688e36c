import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  ResendMainEmailVerification,
  ResendMainEmailVerificationVariables,
} from '@/core/data/types'

const mutation = gql`
  mutation resendMainEmailVerification($email: String!) {
    ResendMainEmailVerification(email: $email)
  }
`

export default class ResendMainEmailVerificationMutation extends Mutation<
  ResendMainEmailVerification,
  ResendMainEmailVerificationVariables
> {
  static mutation = mutation
}

export const useResendMainEmailVerificationMutation = mutationHook(
  ResendMainEmailVerificationMutation,
)
