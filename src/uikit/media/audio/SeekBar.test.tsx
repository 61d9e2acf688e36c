import { fireEvent, render, screen } from '@testing-library/react-native'
import { formatTime } from '../../core/utils/formatTime'
import { SeekBar } from './SeekBar'
import { percentageToValue, valueToPercentage } from './seekBarMath'

test.each([
  [95, 300, 31.6667],
  [300, 300, 100],
  [0, 300, 0],
  [12, 0, 0],
])('%d of %d is %d percent', (value, max, percentage) => {
  expect(valueToPercentage(value, max)).toBeCloseTo(percentage, 4)
})

test.each([
  [50, 75, 38],
  [31.67, 300, 95],
  [0, 300, 0],
])('%d percent of %d is %d', (percentage, max, value) => {
  expect(percentageToValue(percentage, max)).toBe(value)
})

const bar = (value: number, report?: jest.Mock) => (
  <SeekBar
    value={value}
    maxValue={300}
    formatValue={formatTime}
    valueRenderPosition="below_seekbar"
    onEventChange={report}
  />
)
const position = () => screen.getByLabelText('start-duration').props.children

test('shows the dragged position until the drag ends', () => {
  const report = jest.fn()
  render(bar(30, report))
  const slider = screen.getByLabelText('Posisi audio')
  fireEvent(slider, 'slidingStart', 30)
  fireEvent(slider, 'valueChange', 95)
  expect(position()).toBe('01:35')
  screen.rerender(bar(31, report))
  expect(position()).toBe('01:35')
  fireEvent(slider, 'slidingComplete', 95)
  expect(position()).toBe('00:31')
  expect(report.mock.calls.flat()).toEqual([
    { type: 'start_seeking', lastValue: 30, startValue: 30 },
    { type: 'seeking', value: 95, seekTo: 31.67 },
    { type: 'seek_to', value: 95, seekTo: 31.67 },
  ])
})

test('a change without a drag, by a screen reader, seeks at once', () => {
  const report = jest.fn()
  render(bar(30, report))
  fireEvent(screen.getByLabelText('Posisi audio'), 'valueChange', 200)
  expect(report.mock.calls.flat()).toEqual([
    { type: 'seeking', value: 200, seekTo: 66.67 },
    { type: 'seek_to', value: 200, seekTo: 66.67 },
  ])
  expect(position()).toBe('00:30')
})

test('the texts are shown only with a valueRenderPosition', () => {
  render(<SeekBar value={30} maxValue={300} />)
  expect(screen.queryByLabelText('start-duration')).toBeNull()
  screen.rerender(<SeekBar value={30} maxValue={300} valueRenderPosition="beside_seekbar" />)
  expect(screen.getByText('30')).toBeTruthy()
  expect(screen.getByText('300')).toBeTruthy()
})
