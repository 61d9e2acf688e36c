import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindCurrentUserResourceAbilities,
  FindCurrentUserResourceAbilitiesVariables,
} from '@/core/data/types'
import { resourceActionsFragment } from '@/core/records/user'

const query = gql`
  query findCurrentUserResourceAbilities {
    FindCurrentUserResourceAbilities { ...ResourceActions }
  }
  ${resourceActionsFragment}
`

export default class FindCurrentUserResourceAbilitiesQuery extends Query<
  FindCurrentUserResourceAbilities,
  FindCurrentUserResourceAbilitiesVariables
> {
  static query = query
}

export const useFindCurrentUserResourceAbilitiesQuery = plainHook(
  FindCurrentUserResourceAbilitiesQuery,
)
