import { gql } from '@/core/data/gql'

export const followFragment = gql`
  fragment Follow on Follow {
    id userID objectID objectType createdAt
  }
`
