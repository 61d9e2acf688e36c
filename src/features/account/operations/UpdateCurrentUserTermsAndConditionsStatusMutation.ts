import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  UpdateCurrentUserTermsAndConditionsStatus,
  UpdateCurrentUserTermsAndConditionsStatusVariables,
} from '@/core/data/types'
import { currentUserFragment } from '@/core/records/user'

const mutation = gql`
  mutation UpdateCurrentUserTermsAndConditionsStatus(
    $status: UserTermsAndConditionsAgreementStatus!
  ) {
    UpdateCurrentUserTermsAndConditionsStatus(status: $status) { ...CurrentUser }
  }
  ${currentUserFragment}
`

export default class UpdateCurrentUserTermsAndConditionsStatusMutation extends Mutation<
  UpdateCurrentUserTermsAndConditionsStatus,
  UpdateCurrentUserTermsAndConditionsStatusVariables
> {
  static mutation = mutation
}

export const useUpdateCurrentUserTermsAndConditionsStatusMutation = mutationHook(
  UpdateCurrentUserTermsAndConditionsStatusMutation,
)
