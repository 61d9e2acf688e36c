import { fireEvent, render, screen } from '@testing-library/react-native'
import { Table } from './Table'
import type { TableConfig, TableFlag } from './tableTypes'

const cities = [
  { id: 'Bandung', people: 2 },
  { id: 'Medan', people: 3 },
].map(city => new Map(Object.entries(city)))
const config: TableConfig = {
  column: [
    { header: 'Kota', renderCell: city => String(city.get('id')) },
    { header: 'Juta', renderCell: city => Number(city.get('people')) },
  ],
}
const flags = (...names: TableFlag[]) => new Set(names)

it('renders the rows of the page, or a notice that there are none', () => {
  const { rerender } = render(<Table data={cities} config={config} />)
  expect(screen.getAllByTestId('row')).toHaveLength(2)
  expect(screen.getByText('3')).toBeOnTheScreen()

  rerender(<Table data={[]} config={config} />)
  expect(screen.getByText('Kota')).toBeOnTheScreen()
  expect(screen.getByTestId('table-empty')).toBeOnTheScreen()

  rerender(<Table data={cities} config={{ ...config, currentPage: 4, totalData: 60 }} />)
  expect(screen.getByTestId('table-empty')).toBeOnTheScreen()
})

it('renders a skeleton of the page with its row numbers', () => {
  const tableConfig = flags('PLACEHOLDER', 'SHOW INDEX', 'HIDE HEADER')
  render(<Table config={{ ...config, rowLimit: 10, tableConfig }} />)
  expect(screen.getAllByTestId('row')).toHaveLength(10)
  expect(screen.getByText('10')).toBeOnTheScreen()
  expect(screen.queryByText('Kota')).toBeNull()
})

it('reports a press for the next page as change-page, and then as click-next', () => {
  const onChange = jest.fn()
  const paged = { ...config, currentPage: 3, totalData: 120 }
  render(<Table data={cities} config={paged} pagination="simple" onChange={onChange} />)
  expect(screen.getByTestId('table-page-info')).toHaveTextContent('51 - 75 dari 120 baris')
  fireEvent.press(screen.getAllByTestId('table-pagination-button')[1])
  expect(onChange.mock.calls).toEqual([
    [{ type: 'change-page', value: 4 }],
    [{ type: 'click-next', value: 4 }],
  ])
})

it('shows no page buttons when there is only one page', () => {
  const paged = { ...config, currentPage: 1, totalData: 25 }
  render(<Table data={cities} config={paged} pagination="advance" />)
  expect(screen.queryByTestId('table-pagination-button')).toBeNull()
})
