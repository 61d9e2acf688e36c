import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  IsCurrentUserEligibleToDeleteAccount,
  IsCurrentUserEligibleToDeleteAccountVariables,
} from '@/core/data/types'

const query = gql`
  query isCurrentUserEligibleToDeleteAccount {
    IsCurrentUserEligibleToDeleteAccount
  }
`

export default class IsCurrentUserEligibleToDeleteAccountQuery extends Query<
  IsCurrentUserEligibleToDeleteAccount,
  IsCurrentUserEligibleToDeleteAccountVariables
> {
  static query = query
}
