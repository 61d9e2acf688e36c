/*
 * Selects a rich text document, such as a caption or a comment's content.
 */
import { gql } from '@/core/data/gql'

export const documentFragment = gql`
  fragment Document on Document {
    id document type
  }
`
