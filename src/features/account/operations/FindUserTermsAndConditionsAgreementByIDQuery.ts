import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindUserTermsAndConditionsAgreementByID,
  FindUserTermsAndConditionsAgreementByIDVariables,
} from '@/core/data/types'
import { userTermsAndConditionsAgreement } from './termsFragments'

const query = gql`
  query FindUserTermsAndConditionsAgreementByID($id: ID!) {
    FindUserTermsAndConditionsAgreementByID(id: $id) { ...UserTermsAndConditionsAgreement }
  }
  ${userTermsAndConditionsAgreement}
`

export default class FindUserTermsAndConditionsAgreementByIDQuery extends Query<
  FindUserTermsAndConditionsAgreementByID,
  FindUserTermsAndConditionsAgreementByIDVariables
> {
  static query = query
}

export const useFindUserTermsAndConditionsAgreementByIDQuery = plainHook(
  FindUserTermsAndConditionsAgreementByIDQuery,
)
