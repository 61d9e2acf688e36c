import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { GetAllReactionTypes, GetAllReactionTypesVariables } from '@/core/data/types'

const query = gql`
  query getAllReactionTypes {
    GetAllReactionTypes {
      __typename objectType
      emojiWithReactionTypes { __typename emoji reactionType }
    }
  }
`

export default class GetAllReactionTypesQuery extends Query<
  GetAllReactionTypes,
  GetAllReactionTypesVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true }
}

export const useGetAllReactionTypesQuery = mergingHook(GetAllReactionTypesQuery)
