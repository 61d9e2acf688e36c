/*
 * Holds two small fragments, one for paging through lists and one for embedded URLs.
 */
import { gql } from '@/core/data/gql'

export const cursorInfoFragment = gql`
  fragment CursorInfo on CursorInfo {
    size count countPage cursor cursorType nextCursor hasMore
  }
`

export const embedURLFragment = gql`
  fragment EmbedURL on EmbedURL {
    url
  }
`
