/*
 * Selects a menu entry with its position; objects other than channels get no fields.
 */
import { gql } from '@/core/data/gql'
import { channelFragment } from './channel'

export const menuItemFragment = gql`
  fragment MenuItem on MenuItem {
    __typename id
    object { ... on Channel { ...Channel } }
    object_type position
  }
  ${channelFragment}
`
