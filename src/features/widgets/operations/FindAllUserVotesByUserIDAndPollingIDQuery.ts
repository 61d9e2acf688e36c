import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllUserVotesByUserIDAndPollingID,
  FindAllUserVotesByUserIDAndPollingIDVariables,
} from '@/core/data/types'
import { userVoteFragment } from '@/core/records/storyAddOn'

const query = gql`
  query findAllUserVotesByUserIDAndPollingID($userID: ID!, $pollingID: ID!) {
    FindAllUserVotesByUserIDAndPollingID(userID: $userID, pollingID: $pollingID) { ...UserVote }
  }
  ${userVoteFragment}
`

export default class FindAllUserVotesByUserIDAndPollingIDQuery extends Query<
  FindAllUserVotesByUserIDAndPollingID,
  FindAllUserVotesByUserIDAndPollingIDVariables
> {
  static query = query
}

export const useFindAllUserVotesByUserIDAndPollingIDQuery = plainHook(
  FindAllUserVotesByUserIDAndPollingIDQuery,
)
