import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  IsPublisherUserInvitationValidByID,
  IsPublisherUserInvitationValidByIDVariables,
} from '@/core/data/types'

const query = gql`
  query isPublisherUserInvitationValidByID($id: ID!) {
    IsPublisherUserInvitationValidByID(id: $id)
  }
`

export default class IsPublisherUserInvitationValidByIDQuery extends Query<
  IsPublisherUserInvitationValidByID,
  IsPublisherUserInvitationValidByIDVariables
> {
  static query = query
}
