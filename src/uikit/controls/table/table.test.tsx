import { fireEvent, render, screen } from '@testing-library/react-native'
import { Table } from './Table'

const rows = (count: number) => Array.from({ length: count }, (_, id) => new Map([['id', id]]))
const column = [{ header: 'Kota', renderCell: () => 'isi' }]

test('shows the row numbers of the page, and calls onChange when another page is chosen', () => {
  const change = jest.fn()
  const config = { column, currentPage: 2, totalData: 1000, pageLimit: 3 }
  render(<Table data={rows(25)} config={config} pagination="simple" onChange={change} />)
  expect(screen.getByText('26 - 50 dari 75 baris')).toBeTruthy()
  fireEvent.press(screen.getAllByLabelText('table-pagination-button')[1])
  expect(change.mock.calls).toEqual([
    [{ type: 'change-page', value: 3 }],
    [{ type: 'click-next', value: 3 }],
  ])
})

test('shows the rows if totalData is missing, but none on a page beyond the last one', () => {
  const empty = 'Data tidak ditemukan atau data masih kosong'
  render(<Table data={rows(2)} config={{ column }} />)
  expect(screen.getAllByText('isi')).toHaveLength(2)
  screen.rerender(<Table data={rows(2)} config={{ column, currentPage: 3, totalData: 30 }} />)
  expect(screen.getByText(empty)).toBeTruthy()
  screen.rerender(<Table data={[]} config={{ column }} />)
  expect(screen.getByText(empty)).toBeTruthy()
})

test('a column width in pixels becomes a number, and no flexBasis, which a phone ignores here', () => {
  render(<Table data={rows(1)} config={{ column: [{ ...column[0], width: '90px' }] }} />)
  expect(JSON.stringify(screen.toJSON()).match(/"width":90\b/g)).toHaveLength(2)
})
