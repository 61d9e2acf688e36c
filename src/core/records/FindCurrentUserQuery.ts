import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindCurrentUser, FindCurrentUserVariables } from '@/core/data/types'

export const microUserFragment = gql`
  fragment MicroUser on User { id name kind }
`
const query = gql`
  query findCurrentUser {
    FindCurrentUser { ...MicroUser }
  }
  ${microUserFragment}
`

export default class FindCurrentUserQuery extends Query<FindCurrentUser, FindCurrentUserVariables> {
  static query = query
}

export const useFindCurrentUserQuery = mergingHook(FindCurrentUserQuery)
