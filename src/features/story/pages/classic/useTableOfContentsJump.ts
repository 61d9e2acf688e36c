import type { FlashListRef, ViewToken } from '@shopify/flash-list'
import { type RefObject, use, useRef } from 'react'
import { ToCContext } from '@/features/story/render/uikit/tableOfContents/ToCContext'
import type { StoryRow } from '../StoryRow'

/** The space above a heading after a jump, so that the sticky table of contents doesn't cover it. */
const SPACE_ABOVE = 60

/**
 * Scrolls to a heading that the reader chose in the table of contents. The table then sticks to the top of the page
 * until the reader has scrolled back above the table's place in the text.
 */
export function useTableOfContentsJump(list: RefObject<FlashListRef<StoryRow> | null>) {
  const { setIsSticky } = use(ToCContext)
  const jump = useRef<{ target?: number; tableIndex?: number }>({})

  const scrollToRow = async (index: number) =>
    list.current?.scrollToIndex({ index, animated: true, viewOffset: -SPACE_ABOVE })

  /** False if the table has left the screen at the bottom, because the reader scrolled to the top of the story. */
  const isAboveView = (tableIndex: number) => {
    const { current } = list
    if (!current) return false
    const top = current.getFirstItemOffset() + (current.getLayout(tableIndex)?.y ?? 0)
    return current.getAbsoluteLastScrollOffset() > top
  }

  return {
    scrollToRow,
    async scrollToHeading(index: number) {
      const { tableIndex: before } = jump.current
      jump.current.target = index
      await scrollToRow(index)
      // If the table became sticky during the scroll, its empty row has moved the heading. If it does so later, FlashList
      // corrects the offset itself, and another scroll would pull back a reader who has scrolled on.
      const { target, tableIndex } = jump.current
      if (target === index && tableIndex !== before) await scrollToRow(index)
    },
    /** Called whenever a row becomes visible or invisible. */
    updateStickyTable({ changed }: { changed: ViewToken<StoryRow>[] }) {
      for (const { item, index, isViewable } of changed) {
        if (index == null) continue
        const { target, tableIndex } = jump.current
        if (item?.type === 'table-of-content' && target !== undefined) {
          if (isViewable || !isAboveView(index)) continue
          // Set only now: during the jump the list briefly shows rows above the table, which would end the jump.
          jump.current.tableIndex = index
          setIsSticky(true)
        } else if (tableIndex !== undefined && index < tableIndex && isViewable) {
          jump.current = {}
          setIsSticky(false)
        }
      }
    },
  }
}
