import {
  type ContentFilter,
  ContentSortType,
  CursorType,
  type FindAllVideoStoriesFilter,
} from '@/core/data/schemaTypes'

const feedTypes = ['Detail', 'Embed', 'FindAll', 'Search'] as const

export type FeedDescription = ReturnType<typeof readFeedDescription>

/**
 * The variables of the list that a card came from. `buildQueryString` has written them into the card's path. Only
 * `highlightedCommentId` comes from links to a comment, for example in a notification.
 */
export function readFeedDescription(queryString = '') {
  const values = new URLSearchParams(queryString)
  const oneOf = <Name extends string>(key: string, names: readonly Name[]) =>
    names.find(name => name === values.get(key))
  const size = Number.parseInt(values.get('size') ?? '', 10)
  return {
    type: oneOf('type', feedTypes) ?? 'Detail',
    size: size > 0 ? size : 10,
    // Lists fetch their first page with the cursor null. The cache would store a list without a cursor separately.
    cursor: values.get('cursor') || null,
    cursorType: oneOf('cursorType', Object.values(CursorType)) ?? CursorType.BEFORE,
    filter: readFilter(values.get('filter')),
    query: values.get('query') ?? '',
    sortType: oneOf('sortType', Object.values(ContentSortType)),
    highlightedCommentId: values.get('highlighted_comment') || undefined,
  }
}

function readFilter(text: string | null): (FindAllVideoStoriesFilter & ContentFilter) | undefined {
  try {
    const filter = JSON.parse(text ?? '')
    return filter && typeof filter === 'object' && !Array.isArray(filter) ? filter : undefined
  } catch {
    return undefined
  }
}
