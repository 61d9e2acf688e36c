import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindAllMenuItems, FindAllMenuItemsVariables } from '@/core/data/types'
import { menuItemFragment } from '@/core/records/menuItem'

const query = gql`
  query findAllMenuItems($page: Int!, $size: Int!) {
    FindAllMenuItems(page: $page, size: $size) { ...MenuItem }
  }
  ${menuItemFragment}
`

export default class FindAllMenuItemsQuery extends Query<
  FindAllMenuItems,
  FindAllMenuItemsVariables
> {
  static query = query
}

export const useFindAllMenuItemsQuery = mergingHook(FindAllMenuItemsQuery)
