import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  HasCurrentUserSubmittedAnswer,
  HasCurrentUserSubmittedAnswerVariables,
} from '@/core/data/types'

const query = gql`
  query hasCurrentUserSubmittedAnswer($objectID: ID!) {
    HasCurrentUserSubmittedAnswer(objectID: $objectID)
  }
`

export default class HasCurrentUserSubmittedAnswerQuery extends Query<
  HasCurrentUserSubmittedAnswer,
  HasCurrentUserSubmittedAnswerVariables
> {
  static query = query
}
