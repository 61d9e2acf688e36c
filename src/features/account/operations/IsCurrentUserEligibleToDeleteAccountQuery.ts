import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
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

export const useIsCurrentUserEligibleToDeleteAccountQuery = plainHook(
  IsCurrentUserEligibleToDeleteAccountQuery,
)
