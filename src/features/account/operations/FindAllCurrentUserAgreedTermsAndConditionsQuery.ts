import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllCurrentUserAgreedTermsAndConditions,
  FindAllCurrentUserAgreedTermsAndConditionsVariables,
} from '@/core/data/types'
import { userTermsAndConditionsAgreement } from './termsFragments'

const query = gql`
  query FindAllCurrentUserAgreedTermsAndConditions {
    FindAllCurrentUserAgreedTermsAndConditions { ...UserTermsAndConditionsAgreement }
  }
  ${userTermsAndConditionsAgreement}
`

export default class FindAllCurrentUserAgreedTermsAndConditionsQuery extends Query<
  FindAllCurrentUserAgreedTermsAndConditions,
  FindAllCurrentUserAgreedTermsAndConditionsVariables
> {
  static query = query
}

export const useFindAllCurrentUserAgreedTermsAndConditionsQuery = plainHook(
  FindAllCurrentUserAgreedTermsAndConditionsQuery,
)
