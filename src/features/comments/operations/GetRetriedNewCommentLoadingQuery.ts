import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type {
  GetRetriedNewCommentLoading,
  GetRetriedNewCommentLoadingVariables,
} from '@/core/data/types'

const query = gql`
  query getRetriedNewCommentLoading($storyID: String!) {
    GetRetriedNewCommentLoading(storyID: $storyID) @client
  }
`

export default class GetRetriedNewCommentLoadingQuery extends Query<
  GetRetriedNewCommentLoading,
  GetRetriedNewCommentLoadingVariables
> {
  static query = query
}

export const useGetRetriedNewCommentLoadingQuery = mergingHook(GetRetriedNewCommentLoadingQuery)
