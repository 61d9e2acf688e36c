import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { SetUserMenuItems, SetUserMenuItemsVariables } from '@/core/data/types'
import { menuItemFragment } from '@/core/records/menuItem'

const mutation = gql`
  mutation setUserMenuItems($aliasID: String!, $menu: [SetMenuItemInput!]!) {
    SetUserMenuItems(aliasID: $aliasID, menu: $menu) { ...MenuItem }
  }
  ${menuItemFragment}
`

export default class SetUserMenuItemsMutation extends Mutation<
  SetUserMenuItems,
  SetUserMenuItemsVariables
> {
  static mutation = mutation
}

export const useSetUserMenuItemsMutation = mutationHook(SetUserMenuItemsMutation)
