/*
 * Checks the paging of `useReplies` when a response arrives after its list was closed and opened
 * again. `slowPages` holds each response back until `respond` is called with its cursor.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { slowPages } from '@/testing/slowPages'
import { useReplies } from './useReplies'

test('no page is missing if the comments are reopened while their third page is loading', async () => {
  const { respond, wrapper } = slowPages('FindAllChildCommentsByParentID', 'Comment')
  const open = () =>
    renderHook(
      () => useReplies({ parentID: 'parent', cursor: '1', cursorType: 'BEFORE', count: 9 }),
      { wrapper },
    )
  // Reassigned on reopening, so `loadMore` and `receive` then act on the new list.
  let page = open()
  const loadMore = () => act(async () => page.result.current.loadMore())
  const receive = async (cursor: string, ...shown: string[]) => {
    await respond(cursor)
    await waitFor(() => expect(page.result.current.received.map(({ id }) => id)).toEqual(shown))
  }
  await loadMore()
  await receive('1', '1')
  await loadMore()
  await receive('2', '1', '2')
  await loadMore()
  page.unmount()
  page = open()
  await loadMore()
  await receive('1', '1')
  // The late third page must not be appended here: the list would go from 1 to 3, and 2 would be
  // lost.
  await receive('3', '1')
  await loadMore()
  await receive('2', '1', '2')
})
