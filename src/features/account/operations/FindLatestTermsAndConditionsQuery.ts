import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindLatestTermsAndConditions,
  FindLatestTermsAndConditionsVariables,
} from '@/core/data/types'
import { termsAndConditionsFragment } from './termsFragments'

const query = gql`
  query FindLatestTermsAndConditions {
    FindLatestTermsAndConditions { ...TermsAndConditions }
  }
  ${termsAndConditionsFragment}
`

export default class FindLatestTermsAndConditionsQuery extends Query<
  FindLatestTermsAndConditions,
  FindLatestTermsAndConditionsVariables
> {
  static query = query
}

export const useFindLatestTermsAndConditionsQuery = plainHook(FindLatestTermsAndConditionsQuery)
