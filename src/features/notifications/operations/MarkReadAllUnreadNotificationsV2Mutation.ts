import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type {
  MarkReadAllUnreadNotificationsV2,
  MarkReadAllUnreadNotificationsV2Variables,
} from '@/core/data/types'

const mutation = gql`
  mutation MarkReadAllUnreadNotificationsV2(
    $markReadAllUnreadNotificationsRequest: MarkReadAllUnreadNotificationsRequest!
  ) {
    MarkReadAllUnreadNotificationsV2(
      markReadAllUnreadNotificationsRequest: $markReadAllUnreadNotificationsRequest
    )
  }
`

export default class MarkReadAllUnreadNotificationsV2Mutation extends Mutation<
  MarkReadAllUnreadNotificationsV2,
  MarkReadAllUnreadNotificationsV2Variables
> {
  static mutation = mutation
}
