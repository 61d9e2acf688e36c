import type { FlashListRef, ViewToken } from '@shopify/flash-list'
import { act, renderHook } from '@testing-library/react-native'
import { use } from 'react'
import { ToCContext, ToCProvider } from '@/features/story/render/uikit/tableOfContents/ToCContext'
import type { StoryRow } from '../StoryRow'
import { useTableOfContentsJump } from './useTableOfContentsJump'

const change = (index: number, isViewable: boolean) => {
  const item = { type: index === 3 ? 'table-of-content' : 'paragraph', node: null }
  return { changed: [{ index, isViewable, item } as ViewToken<StoryRow>] }
}

test('the table of contents sticks after a jump until the reader has scrolled back above it', async () => {
  let endScroll = () => {}
  const scrollToIndex = jest.fn(
    () =>
      new Promise<void>(resolve => {
        endScroll = resolve
      }),
  )
  let offset = 5000
  const list = {
    current: {
      scrollToIndex,
      getFirstItemOffset: () => 300,
      getLayout: () => ({ y: 400 }),
      getAbsoluteLastScrollOffset: () => offset,
    } as unknown as FlashListRef<StoryRow>,
  }
  const { result } = renderHook(
    () => ({ ...useTableOfContentsJump(list), isSticky: use(ToCContext).isSticky }),
    { wrapper: ToCProvider },
  )
  const setViewable = (index: number, isViewable: boolean) =>
    act(() => result.current.updateStickyTable(change(index, isViewable)))

  setViewable(3, false)
  expect(result.current.isSticky).toBe(false)

  result.current.scrollToHeading(0)
  result.current.scrollToHeading(40)
  setViewable(3, false)
  expect(result.current.isSticky).toBe(true)
  await act(async () => endScroll())
  expect(scrollToIndex).toHaveBeenCalledTimes(3)
  expect(scrollToIndex).toHaveBeenLastCalledWith(expect.objectContaining({ index: 40 }))

  setViewable(39, true)
  setViewable(2, false)
  expect(result.current.isSticky).toBe(true)
  // Back at the top of the story, with the table of contents below the visible part.
  offset = 0
  setViewable(3, false)
  setViewable(2, true)
  expect(result.current.isSticky).toBe(false)

  // While the list scrolls to a far row, it briefly shows rows above the table of contents.
  result.current.scrollToHeading(40)
  setViewable(3, true)
  setViewable(2, true)
  offset = 5000
  setViewable(3, false)
  expect(result.current.isSticky).toBe(true)
  setViewable(2, true)

  // The table is still visible after a jump to a near heading, until the reader scrolls on.
  scrollToIndex.mockClear()
  result.current.scrollToHeading(4)
  await act(async () => endScroll())
  setViewable(3, false)
  expect(result.current.isSticky).toBe(true)
  await act(async () => endScroll())
  expect(scrollToIndex).toHaveBeenCalledTimes(1)
})
