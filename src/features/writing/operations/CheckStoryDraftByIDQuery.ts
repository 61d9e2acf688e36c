import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { CheckStoryDraftByID, CheckStoryDraftByIDVariables } from '@/core/data/types'

const query = gql`
  query checkStoryDraftByID($storyID: ID!) {
    CheckStoryDraftByID(id: $storyID)
  }
`

export default class CheckStoryDraftByIDQuery extends Query<
  CheckStoryDraftByID,
  CheckStoryDraftByIDVariables
> {
  static query = query
}
