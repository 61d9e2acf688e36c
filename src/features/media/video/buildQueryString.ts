import type { FindAllVideoStoriesVariables, SearchAllContentsVariables } from '@/core/data/types'

/** The type and variables of the list request that a card came from. */
export type FeedVariables =
  | { type: 'FindAll'; variables: FindAllVideoStoriesVariables }
  | { type: 'Search'; variables: SearchAllContentsVariables }

/** Writes the variables of a list into a card's path, so that the vertical video page can continue that list. */
export function buildQueryString(feed: FeedVariables) {
  const { size, cursorType, cursor, filter } = feed.variables
  const search = feed.type === 'Search' ? feed.variables : undefined
  const pairs = {
    type: feed.type,
    query: search?.query,
    size,
    cursorType,
    cursor: cursor || undefined,
    filter: filter && JSON.stringify(filter),
    sortType: search?.sortType,
  }
  return Object.entries(pairs)
    .flatMap(([key, value]) => (value == null ? [] : `${key}=${encode(value)}`))
    .join('&')
}

const encode = (value: string | number) =>
  encodeURIComponent(value).replace(
    /[!'()*]/g,
    character => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  )
