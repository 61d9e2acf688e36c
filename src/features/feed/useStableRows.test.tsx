import { renderHook } from '@testing-library/react-native'
import type { CardStory } from '@/core/records/cardRecords'
import { useStableRows } from '@/shell/useStableRows'
import { isSameFeedRow } from './isSameFeedRow'
import type { FeedListEntry } from './mergeFeedRows'
import { NewsCardView } from './NewsCardView'

const stories = ['a', 'b', 'c'].map(id => ({ id }) as CardStory)

const rows = (count: number, highlighted = false): FeedListEntry[] =>
  stories.slice(0, count).map((story, objectIndex) => ({
    type: 'feed',
    element: (
      <NewsCardView
        key={story.id}
        story={story}
        highlighted={highlighted}
        trackingData={{ objectIndex }}
      />
    ),
  }))

test('the rows before a new page keep their objects, unless their props have changed', () => {
  const { result, rerender } = renderHook(
    (newRows: FeedListEntry[]) => useStableRows(newRows, isSameFeedRow),
    { initialProps: rows(2) },
  )
  const first = result.current
  rerender(rows(2))
  expect(result.current).toBe(first)
  rerender(rows(3))
  expect(result.current.slice(0, 2).map((row, index) => row === first[index])).toEqual([true, true])
  rerender(rows(3, true))
  expect(result.current[0]).not.toBe(first[0])
})
