import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  HasCurrentUserVotedPolling,
  HasCurrentUserVotedPollingVariables,
} from '@/core/data/types'

const query = gql`
  query hasCurrentUserVotedPolling($pollingID: ID!) {
    HasCurrentUserVotedPolling(pollingID: $pollingID)
  }
`

export default class HasCurrentUserVotedPollingQuery extends Query<
  HasCurrentUserVotedPolling,
  HasCurrentUserVotedPollingVariables
> {
  static query = query
}

export const useHasCurrentUserVotedPollingQuery = plainHook(HasCurrentUserVotedPollingQuery)
