import { fireEvent, render, screen } from '@testing-library/react-native'
import { Table } from './Table'
import { indexColumnWidth, pageLabels, tablePages } from './tablePages'
import type { TableConfig, TableFlag } from './tableTypes'

it.each([
  [2, 1, '1 2'],
  [7, 4, '1 2 3 4 5 6 7'],
  [8, 4, '1 2 3 4 5 ... 8'],
  [8, 5, '1 ... 4 5 6 7 8'],
  [10, 6, '1 ... 5 6 7 ... 10'],
  [20, 16, '1 ... 15 16 17 ... 20'],
  [20, 17, '1 ... 16 17 18 19 20'],
])('offers of %i pages on page %i: %s', (total, current, labels) => {
  expect(pageLabels(total, current).join(' ')).toBe(labels)
})

it('numbers the rows of a page', () => {
  expect(tablePages({ currentPage: 5, totalData: 200 })).toMatchObject({
    firstIndex: 101,
    lastIndex: 125,
    totalPage: 8,
  })
  expect(tablePages({ totalData: 200, pageLimit: 3 })).toMatchObject({
    currentPage: 1,
    firstIndex: 0,
    lastIndex: 24,
    totalPage: 3,
  })
  expect(indexColumnWidth(0, 25)).toBe(40)
  expect(indexColumnWidth(100, 25)).toBe(60)
})

interface City {
  id: string
  people: number
}
const cities: City[] = [
  { id: 'Bandung', people: 2 },
  { id: 'Medan', people: 3 },
]
const config: TableConfig<City> = {
  column: [
    { header: 'Kota', renderCell: city => city.id },
    { header: 'Juta', renderCell: city => city.people },
  ],
}
const flags = (...names: TableFlag[]) => new Set(names)

it('draws the rows of the page, or says that there are none', () => {
  const { rerender } = render(<Table data={cities} config={config} />)
  expect(screen.getAllByTestId('row')).toHaveLength(2)
  expect(screen.getByText('3')).toBeOnTheScreen()

  rerender(<Table data={[]} config={config} />)
  expect(screen.getByText('Kota')).toBeOnTheScreen()
  expect(screen.getByTestId('table-empty')).toBeOnTheScreen()

  rerender(<Table data={cities} config={{ ...config, currentPage: 4, totalData: 60 }} />)
  expect(screen.getByTestId('table-empty')).toBeOnTheScreen()
})

it('draws a skeleton of the page with its row numbers', () => {
  const tableConfig = flags('PLACEHOLDER', 'SHOW INDEX', 'HIDE HEADER')
  render(<Table config={{ ...config, rowLimit: 10, tableConfig }} />)
  expect(screen.getAllByTestId('row')).toHaveLength(10)
  expect(screen.getByText('10')).toBeOnTheScreen()
  expect(screen.queryByText('Kota')).toBeNull()
})

it('tells of the next page first that it changes, then how', () => {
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

it('shows no way to further pages when there are none', () => {
  const paged = { ...config, currentPage: 1, totalData: 25 }
  render(<Table data={cities} config={paged} pagination="advance" />)
  expect(screen.queryByTestId('table-pagination-button')).toBeNull()
})
