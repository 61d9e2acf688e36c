/*
 * Selects a channel with its feed order, colour and its logos for light and dark display.
 */
import { gql } from '@/core/data/gql'
import { mediaFragment } from './media'

export const channelFragment = gql`
  fragment Channel on Channel {
    __typename id name slug
    config {
      feedSortBy primaryColor
      logoMedia { ...Media }
      darkLogoMedia { ...Media }
    }
  }
  ${mediaFragment}
`
