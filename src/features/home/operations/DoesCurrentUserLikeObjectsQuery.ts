import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  DoesCurrentUserLikeObjects,
  DoesCurrentUserLikeObjectsVariables,
} from '@/core/data/types'

const query = gql`
  query doesCurrentUserLikeObjects($objects: [LikeInput!]!) {
    DoesCurrentUserLikeObjects(objects: $objects) {
      objectID objectType
      userFlag { isLiked }
    }
  }
`

export default class DoesCurrentUserLikeObjectsQuery extends Query<
  DoesCurrentUserLikeObjects,
  DoesCurrentUserLikeObjectsVariables
> {
  static query = query
}
