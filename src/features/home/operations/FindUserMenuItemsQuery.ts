import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindUserMenuItems, FindUserMenuItemsVariables } from '@/core/data/types'
import { menuItemFragment } from '@/core/records/menuItem'

const query = gql`
  query findUserMenuItems($aliasID: String!) {
    FindUserMenuItems(aliasID: $aliasID) { ...MenuItem }
  }
  ${menuItemFragment}
`

export default class FindUserMenuItemsQuery extends Query<
  FindUserMenuItems,
  FindUserMenuItemsVariables
> {
  static query = query
}

export const useFindUserMenuItemsQuery = mergingHook(FindUserMenuItemsQuery)
