import { gql } from '@/core/data/gql'
import { documentFragment } from './document'

export const miniSummaryFragment = gql`
  fragment MiniSummary on Summary {
    id generatedSummary revisedSummary updatedAt
  }
`

export const summaryFragment = gql`
  fragment Summary on Summary {
    id objectType kind
    generatedSummaryDocument { ...Document }
    revisedSummaryDocument { ...Document }
    generatedAt updatedAt
  }
  ${documentFragment}
`
