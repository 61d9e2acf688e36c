import type { FlashListRef, ViewToken } from '@shopify/flash-list'
import { type RefObject, use, useEffect, useRef } from 'react'
import { ToCContext } from '@/features/story/render/uikit/tableOfContents/ToCContext'
import type { StoryRow } from '../StoryRow'

/** What a heading keeps above it, so that the sticky table of contents doesn't cover it. */
const ROOM_ABOVE = 60
const SECOND_SCROLL_MS = 100

/**
 * Scrolls to what the reader chose in the table of contents, which then stays at the top of the page
 * until they come back to where it stands.
 */
export function useTableOfContentsJump(list: RefObject<FlashListRef<StoryRow> | null>) {
  const { setIsSticky } = use(ToCContext)
  const jump = useRef<{ target?: number; tableIndex?: number }>({})
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const scrollToRow = (index: number) =>
    void list.current?.scrollToIndex({ index, animated: true, viewOffset: -ROOM_ABOVE })

  /** It also leaves the page downwards, when the reader scrolls back to the story's beginning. */
  const hasLeftUpwards = (tableIndex: number) => {
    const { current } = list
    if (!current) return false
    const top = current.getFirstItemOffset() + (current.getLayout(tableIndex)?.y ?? 0)
    return current.getAbsoluteLastScrollOffset() > top
  }

  const leaveTable = (tableIndex: number) => {
    // Known only from here on: to find its way, the list shows rows above the table for a moment.
    jump.current.tableIndex = tableIndex
    setIsSticky(true)
    clearTimeout(timer.current)
    // Rows that were measured on the way may have moved the target.
    timer.current = setTimeout(() => {
      if (jump.current.target !== undefined) scrollToRow(jump.current.target)
    }, SECOND_SCROLL_MS)
  }

  return {
    scrollToRow,
    jumpToRow(index: number) {
      jump.current.target = index
      scrollToRow(index)
    },
    /** For every change of the rows that are in view at all. */
    followRows({ changed }: { changed: ViewToken<StoryRow>[] }) {
      for (const { item, index, isViewable } of changed) {
        if (index == null) continue
        const { target, tableIndex } = jump.current
        if (item?.type === 'table-of-content' && target !== undefined) {
          if (!isViewable && hasLeftUpwards(index)) leaveTable(index)
        } else if (tableIndex !== undefined && index < tableIndex && isViewable) {
          jump.current = {}
          setIsSticky(false)
        }
      }
    },
  }
}
