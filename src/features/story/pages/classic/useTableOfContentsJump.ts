import type { FlashListRef, ViewToken } from '@shopify/flash-list'
import { type RefObject, use, useEffect, useRef } from 'react'
import { ToCContext } from '@/features/story/render/uikit/tableOfContents/ToCContext'
import type { StoryRow } from '../StoryRow'

/** The space above a heading after a jump, so that the sticky table of contents doesn't cover it. */
const SPACE_ABOVE = 60
const SECOND_SCROLL_MS = 100

/**
 * Scrolls to a heading that the reader chose in the table of contents. The table then sticks to the top of the page
 * until the reader has scrolled back above the table's place in the text.
 */
export function useTableOfContentsJump(list: RefObject<FlashListRef<StoryRow> | null>) {
  const { setIsSticky } = use(ToCContext)
  const jump = useRef<{ target?: number; tableIndex?: number }>({})
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const scrollToRow = (index: number) =>
    void list.current?.scrollToIndex({ index, animated: true, viewOffset: -SPACE_ABOVE })

  /** False if the table has left the screen at the bottom, because the reader scrolled to the top of the story. */
  const isAboveView = (tableIndex: number) => {
    const { current } = list
    if (!current) return false
    const top = current.getFirstItemOffset() + (current.getLayout(tableIndex)?.y ?? 0)
    return current.getAbsoluteLastScrollOffset() > top
  }

  const makeTableSticky = (tableIndex: number) => {
    // `tableIndex` is set only after the table has left the screen. During the jump the list briefly shows rows above
    // the table, and `updateStickyTable` would end the jump.
    jump.current.tableIndex = tableIndex
    setIsSticky(true)
    clearTimeout(timer.current)
    // Scrolls again, because rows that were measured during the first scroll may have moved the target.
    timer.current = setTimeout(() => {
      if (jump.current.target !== undefined) scrollToRow(jump.current.target)
    }, SECOND_SCROLL_MS)
  }

  return {
    scrollToRow,
    scrollToHeading(index: number) {
      jump.current.target = index
      scrollToRow(index)
    },
    /** Called whenever a row becomes visible or invisible. */
    updateStickyTable({ changed }: { changed: ViewToken<StoryRow>[] }) {
      for (const { item, index, isViewable } of changed) {
        if (index == null) continue
        const { target, tableIndex } = jump.current
        if (item?.type === 'table-of-content' && target !== undefined) {
          if (!isViewable && isAboveView(index)) makeTableSticky(index)
        } else if (tableIndex !== undefined && index < tableIndex && isViewable) {
          jump.current = {}
          setIsSticky(false)
        }
      }
    },
  }
}
