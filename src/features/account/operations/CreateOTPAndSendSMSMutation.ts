import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { CreateOTPAndSendSMS, CreateOTPAndSendSMSVariables } from '@/core/data/types'

const mutation = gql`
  mutation createOTPAndSendSMS($phone: String!, $aliasID: String) {
    CreateOTPAndSendSMS(phone: $phone, aliasID: $aliasID)
  }
`

export default class CreateOTPAndSendSMSMutation extends Mutation<
  CreateOTPAndSendSMS,
  CreateOTPAndSendSMSVariables
> {
  static mutation = mutation
}

export const useCreateOTPAndSendSMSMutation = mutationHook(CreateOTPAndSendSMSMutation)
