/*
 * Runs `useDateTimeline` against mocked requests to check what happens when responses come late,
 * fail or repeat a day. `setUp` installs default responses, renders the hook and waits until the
 * first page is shown. The tests then queue single responses, which take precedence over the
 * defaults, and compare the days in the compact form that `shown` returns.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { StoryMicro } from '@/core/data/types'
import { fetchDates, fetchStories, type TimelineOrder } from './timelineRequests'
import { useDateTimeline } from './useDateTimeline'

jest.mock('@apollo/client/react', () => ({ useApolloClient: () => ({}) }))
jest.mock('./timelineRequests', () => ({ fetchDates: jest.fn(), fetchStories: jest.fn() }))

const datesOf = (dates: string[], nextCursor = '') =>
  ({ dates: dates.map(date => ({ date, count: 3 })), nextCursor }) as Awaited<
    ReturnType<typeof fetchDates>
  >
/**
 * In the default responses the story's ID is the day it was requested for, so `tue:tue` shows that
 * the stories ended up under the right day.
 */
const storiesOf = (id: string) => ({ stories: [{ id } as StoryMicro], hasMore: true, count: 3 })

interface Options {
  sortType?: TimelineOrder
  refreshCount?: number
}

async function setUp() {
  jest
    .mocked(fetchDates)
    .mockImplementation(async ({ sortType }) =>
      datesOf(sortType === 'PUBLISHED_AT_DESC' ? ['tue', 'mon'] : ['mon', 'tue'], '2'),
    )
  jest.mocked(fetchStories).mockImplementation(async (_timeline, { date }) => storiesOf(date))
  const hook = renderHook(
    ({ sortType = 'PUBLISHED_AT_DESC', refreshCount = 0 }: Options) =>
      useDateTimeline({ slug: 'garam', sortType, isShown: true, refreshCount }),
    { initialProps: {} },
  )
  const shown = () =>
    hook.result.current.storiesData.map(({ date, data }) => `${date}:${data.map(({ id }) => id)}`)
  await waitFor(() => expect(shown()).toEqual(['tue:tue', 'mon:']))
  return { ...hook, shown }
}

test('days and stories that were requested before a change of the order are discarded', async () => {
  const { result, rerender, shown } = await setUp()
  let respond = () => {}
  const late = new Promise<void>(resolve => {
    respond = resolve
  })
  // Each queued response serves one call. The press on `mon` takes the late stories, and the
  // request for more days takes the late page. Both are used up before the order changes, so the
  // new load gets the defaults.
  jest.mocked(fetchStories).mockReturnValueOnce(late.then(() => storiesOf('late')))
  jest.mocked(fetchDates).mockReturnValueOnce(late.then(() => datesOf(['sun'])))
  act(() => {
    result.current.onToggleExpandButton(result.current.storiesData[1])
    void result.current.onLoadMorePublishedDate()
  })
  rerender({ sortType: 'PUBLISHED_AT_ASC' })
  await waitFor(() => expect(shown()).toEqual(['mon:mon', 'tue:']))
  // The late responses arrive after the new days are shown. If the hook didn't check for a
  // cancelled load, `mon` would get the late story and `sun` would be added.
  await act(async () => respond())
  expect(shown()).toEqual(['mon:mon', 'tue:'])
})

test('a page of days that has failed is fetched again, and adds no day twice', async () => {
  const { result, shown } = await setUp()
  jest
    .mocked(fetchDates)
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValueOnce(datesOf(['mon', 'sun']))
  await act(() => result.current.onLoadMorePublishedDate())
  expect(result.current.hasFailed).toBe(true)
  await act(() => result.current.onLoadMorePublishedDate())
  // The failure leaves the cursor at `2`, so the retry asks for the same page. Its `mon` is
  // dropped because that day is already loaded.
  expect(fetchDates).toHaveBeenLastCalledWith(expect.anything(), '2')
  expect(shown()).toEqual(['tue:tue', 'mon:', 'sun:'])
  expect(result.current.hasMoreDates).toBe(false)
})

test('the days stay until a refresh has succeeded', async () => {
  const { result, rerender, shown } = await setUp()
  jest.mocked(fetchDates).mockRejectedValueOnce(new Error('down'))
  rerender({ refreshCount: 1 })
  expect(shown()).toEqual(['tue:tue', 'mon:'])
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(shown()).toEqual(['tue:tue', 'mon:'])
  // The old days and their cursor still apply after the failed refresh, so the hook goes back to
  // idle and can load further days.
  expect(result.current).toMatchObject({ hasFailed: false, hasMoreDates: true })

  jest.mocked(fetchDates).mockResolvedValueOnce(datesOf(['wed', 'tue']))
  rerender({ refreshCount: 2 })
  await waitFor(() => expect(shown()).toEqual(['wed:wed', 'tue:']))
})
