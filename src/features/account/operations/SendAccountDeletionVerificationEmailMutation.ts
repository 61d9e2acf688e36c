import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  SendAccountDeletionVerificationEmail,
  SendAccountDeletionVerificationEmailVariables,
} from '@/core/data/types'

const mutation = gql`
  mutation sendAccountDeletionVerificationEmail {
    SendAccountDeletionVerificationEmail
  }
`

export default class SendAccountDeletionVerificationEmailMutation extends Mutation<
  SendAccountDeletionVerificationEmail,
  SendAccountDeletionVerificationEmailVariables
> {
  static mutation = mutation
}

export const useSendAccountDeletionVerificationEmailMutation = mutationHook(
  SendAccountDeletionVerificationEmailMutation,
)
