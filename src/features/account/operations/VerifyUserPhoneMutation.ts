import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { VerifyUserPhone, VerifyUserPhoneVariables } from '@/core/data/types'

const mutation = gql`
  mutation verifyUserPhone($token: String!) {
    VerifyUserPhone(token: $token)
  }
`

export default class VerifyUserPhoneMutation extends Mutation<
  VerifyUserPhone,
  VerifyUserPhoneVariables
> {
  static mutation = mutation
}

export const useVerifyUserPhoneMutation = mutationHook(VerifyUserPhoneMutation)
