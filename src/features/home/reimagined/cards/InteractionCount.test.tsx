import { fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import type { QuickStory } from '@/core/data/types'
import { CountRow, InteractionCount } from './InteractionCount'
import { InteractiveObjectContext } from './InteractiveObject'

const lineHeight = 20 * Dimensions.get('window').fontScale
const layOut = (text: string, lines: number) => {
  const layout = { height: lines * lineHeight }
  fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout } })
}
const row = (id: string, reactions?: number) => (
  <InteractiveObjectContext value={{ type: 'QUICK_STORY', data: { id } as QuickStory }}>
    <CountRow>
      {reactions && <InteractionCount count={reactions} noun="reaksi" />}
      <InteractionCount count={27} noun="komentar" />
    </CountRow>
  </InteractiveObjectContext>
)

test('the counts of a row lose their nouns together, and then their numbers, until it shows another story', () => {
  render(row('a'))
  layOut('27 komentar', 1)
  layOut('27 komentar', 2)
  expect(screen.getByText('27')).toBeTruthy()
  // The number of reactions arrives later. With its noun it would push the number of comments out of the row.
  screen.rerender(row('a', 301))
  expect(screen.getByText('301')).toBeTruthy()
  layOut('301', 2)
  expect(screen.queryByText(/27|301/)).toBeNull()
  screen.rerender(row('b', 82))
  expect(screen.getByText('82 reaksi')).toBeTruthy()
  expect(screen.getByText('27 komentar')).toBeTruthy()
})
