import { useState } from 'react'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllChildCommentsByParentIDCursor,
  FindAllChildCommentsByParentIDCursorVariables,
} from '@/core/data/types'
import { compareByTime, pagedRequest, readCommentPages } from '../list/readCommentPages'
import FindAllChildCommentsByParentIDQuery from '../operations/FindAllChildCommentsByParentIDQuery'

const field = 'FindAllChildCommentsByParentID'
const usePages = plainHook(FindAllChildCommentsByParentIDQuery)
const useCount = plainHook<
  FindAllChildCommentsByParentIDCursor,
  FindAllChildCommentsByParentIDCursorVariables
>({ query: FindAllChildCommentsByParentIDQuery.queryCursor })

interface Options {
  parentID: string
  /** Fetches the replies before or after this time, or all if it is undefined. */
  cursor?: string
  cursorType: 'BEFORE' | 'AFTER'
  /** The number of replies, if it is known. */
  count?: number
}

/** The replies to a comment. They aren't fetched before the first call of `loadMore`. */
export function useReplies({ parentID, cursor = '', cursorType, count }: Options) {
  const [isOpen, setIsOpen] = useState(false)
  const variables = { parentID, cursor, cursorType }
  const countQuery = useCount({
    ...pagedRequest,
    variables: { ...variables, size: 1 },
    skip: count !== undefined,
  })
  const pages = readCommentPages(
    usePages({ ...pagedRequest, variables: { ...variables, size: 10 }, skip: !isOpen }),
    field,
  )
  return {
    replies: [...pages.comments].sort(compareByTime),
    received: pages.comments,
    /** Undefined until the count has loaded. */
    total: count ?? countQuery.data?.[field]?.cursorInfo.count,
    hasCountFailed: Boolean(countQuery.error),
    hasMore: pages.hasMore,
    loading: pages.loading,
    loadMore: () => (isOpen ? pages.loadMore() : setIsOpen(true)),
  }
}
