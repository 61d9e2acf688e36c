/*
 * Tests the formatting of percentages, and the widget as a whole: paging, expanding and closing, a
 * list of quick counts that shrinks, and the height of the bars. `widget` renders one real count,
 * "Komisi", beside the given quick counts, and passes `report` as `onClick` to record the events.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { getPercentageText } from './getPercentageText'
import { type QuickCountResult, WidgetQuickCountAction } from './quickCountTypes'
import { WidgetQuickCount } from './WidgetQuickCount'

// 0.125 is exact in binary and so lies right between two results. `toFixed` then takes the larger
// one.
test.each([
  [45, '45.00%'],
  [52.456, '52.46%'],
  ['61.4', '61.40%'],
  [0.125, '0.13%'],
  [0, '0.00%'],
])('%s is formatted as %s', (value, text) => expect(getPercentageText(value)).toBe(text))

const count = (source: string, percentage = 30): QuickCountResult => ({
  source,
  info: { completedPercentage: 50, updatedAt: '14 Feb 2026' },
  statistics: [
    { name: `Pasangan ${source}`, percentage, color: '#123456', image: { src: '', alt: '' } },
  ],
})
const [first, second, third] = ['Satu', 'Dua', 'Tiga'].map(name => count(name))
const { NEXT, PREV, EXPAND, SHRINK } = WidgetQuickCountAction

/**
 * Without `share`, the default percentage of `count`, 30, is used.
 */
const widget = (quickCount: QuickCountResult[], report = jest.fn(), share?: number) => (
  <WidgetQuickCount
    data={{ realCount: count('Komisi', share), quickCount }}
    banner={{ src: '', alt: '' }}
    onClick={report}
  />
)
const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * The real count has page buttons too, though invisible ones, so [0] is its button and [1] that of
 * the quick counts. For "next-quick-count", the button that closes the quick counts is a third
 * match.
 */
const pressPageButton = (tag: string) => fireEvent.press(screen.getAllByLabelText(tag)[1])

test('pages through the quick counts, and starts with the first one after closing', () => {
  const report = jest.fn()
  render(widget([first, second, third], report))
  press('Lihat Data Quick Count')
  pressPageButton('next-quick-count')
  pressPageButton('next-quick-count')
  expect(screen.getByText('QUICK COUNT: Tiga')).toBeTruthy()
  // The third result is the last one, so the button is disabled and this press adds no event to
  // `report`.
  pressPageButton('next-quick-count')
  pressPageButton('prev-quick-count')
  press('Tutup Data Quick Count')
  press('Lihat Data Quick Count')
  expect(screen.getByText('QUICK COUNT: Satu')).toBeTruthy()
  // `onClick` gets one argument per call, so `flat` turns the lists of arguments into a list of
  // events.
  expect(report.mock.calls.flat()).toEqual([
    { action: EXPAND },
    { action: NEXT, data: second, index: 1 },
    { action: NEXT, data: third, index: 2 },
    { action: PREV, data: second, index: 1 },
    { action: SHRINK },
    { action: EXPAND },
  ])
})

test('when quickCount becomes shorter, its last result is shown, or none if it is empty', () => {
  render(widget([first, second, third]))
  press('Lihat Data Quick Count')
  pressPageButton('next-quick-count')
  pressPageButton('next-quick-count')
  // The stored position is still 2 here. It is limited to 1, the last of two results.
  screen.rerender(widget([first, second]))
  expect(screen.getByText('QUICK COUNT: Dua')).toBeTruthy()
  screen.rerender(widget([]))
  expect(screen.queryByText(/QUICK COUNT/i)).toBeNull()
  expect(screen.getByText('REAL COUNT: Komisi')).toBeTruthy()
})

test.each([
  [0, 0],
  [35.5, 71],
  [75, 120],
])('%d percent has a bar %d high', (share, height) => {
  // A bar is 2 high per percent: 35.5 gives 71, while 75 would give 150 and is cut to 120. Without
  // quick counts there is just one bar to find.
  render(widget([], undefined, share))
  expect(StyleSheet.flatten(screen.getByTestId('quick-count-bar').props.style)).toMatchObject({
    height,
  })
})
