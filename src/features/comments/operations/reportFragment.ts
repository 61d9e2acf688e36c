import { gql } from '@/core/data/gql'

export const reportFragment = gql`
  fragment Report on Report {
    id userID type objectType objectID description createdAt updatedAt deletedAt
  }
`
