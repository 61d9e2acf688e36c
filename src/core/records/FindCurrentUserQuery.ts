import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type { FindCurrentUser, FindCurrentUserVariables } from '@/core/data/types'
import { currentUserFragment } from './user'

const query = gql`
  query findCurrentUser {
    FindCurrentUser { ...CurrentUser }
  }
  ${currentUserFragment}
`

export default class FindCurrentUserQuery extends Query<FindCurrentUser, FindCurrentUserVariables> {
  static query = query
}

export const useFindCurrentUserQuery = plainHook(FindCurrentUserQuery)
