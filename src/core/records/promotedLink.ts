/*
 * Selects a promoted link with its title, path and type.
 */
import { gql } from '@/core/data/gql'

export const promotedLinkFragment = gql`
  fragment PromotedLink on PromotedLink {
    __typename id title path type
  }
`
