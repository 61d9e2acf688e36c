/*
 * Checks which part of a summary `SummaryCard` puts on screen and how far that text is clamped,
 * then that the info button works inside a real `BottomSheetProvider`. The table looks for one
 * expected text per row; the test after it checks which points must be absent, which such a search
 * can't show.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { BottomSheetProvider } from '../controls/BottomSheetProvider'
import { SummaryCard, type SummaryCardProps } from './SummaryCard'

/**
 * Numbers the lines from 0, so `bullets('-', '2.')` gives "- baris 0" and "2. baris 1", and a test
 * can tell which lines were kept.
 */
const bullets = (...marks: string[]) =>
  marks.map((mark, index) => `${mark} baris ${index}`).join('\n')

it.each<[string, Partial<SummaryCardProps>, { text: string; lines?: number }]>([
  ['its first paragraph', { content: 'Satu\n\n- dua\n- tiga' }, { text: 'Satu', lines: 5 }],
  ['its first three points', { content: bullets('-', '*', '+', '-') }, { text: 'baris 2' }],
  ['the points before a number', { content: bullets('-', '2.', '-') }, { text: 'baris 0' }],
  [
    'a numbered text whole',
    { content: bullets('1.', '2.') },
    { text: bullets('1.', '2.'), lines: 5 },
  ],
  ['a plain text', { type: 'raw', content: '- satu' }, { text: '- satu', lines: 6 }],
  [
    'a plain text in full',
    { type: 'raw', content: 'satu', configs: new Set(['DISABLE CLAMP'] as const) },
    { text: 'satu' },
  ],
])('shows %s', (_, props, { text, lines }) => {
  // `props` comes last so that a row can replace the markdown type. A row without `lines` expects
  // no clamp, as with lists.
  render(<SummaryCard type="markdown" content="" {...props} />)
  expect(screen.getByText(text).props.numberOfLines).toBe(lines)
})

it('shows at most three bullet points, and none after a numbered line', () => {
  const { rerender } = render(<SummaryCard type="markdown" content={bullets('-', '-', '-', '-')} />)
  expect(screen.queryByText('baris 3')).toBeNull()
  rerender(<SummaryCard type="markdown" content={bullets('-', '2.', '-')} />)
  expect(screen.queryByText(/baris [12]/)).toBeNull()
})

it('opens an explanation in the bottom sheet', () => {
  const onClick = jest.fn()
  render(
    <BottomSheetProvider>
      <SummaryCard type="raw" content="Satu" onClickSummaryInfoButton={onClick} />
    </BottomSheetProvider>,
  )
  fireEvent.press(screen.getByTestId('summary-info'))
  expect(onClick).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Bagaimana Kami Menggunakan AI')).toBeOnTheScreen()
})
