/*
 * Shows the table with different settings, and its header and footer on their own. The component
 * does the paging itself: the current page selects a slice of the rows, the tables get only that
 * slice with the total, and their page changes come back through setPage. The samples share this
 * one page, so turning it in one moves the others too.
 */
import { useState } from 'react'
import { Table, TableFooter, TableHeader } from '@/uikit'
import { Sample } from '../Sample'

const cities = ['Jakarta', 'Bandung', 'Surabaya', 'Medan', 'Makassar', 'Denpasar', 'Palembang']
/**
 * Each row is a Map keyed by column name, from Jakarta with 4200 votes down to Palembang with
 * 4194.
 */
const rows = cities.map(
  (city, position) => new Map(Object.entries({ city, votes: 4200 - position })),
)
const column = [
  { header: 'Kota', renderCell: (row: ReadonlyMap<string, unknown>) => String(row.get('city')) },
  {
    header: 'Suara',
    width: '90px',
    cellAlign: 'right' as const,
    // The stored number becomes plain text such as '4200', without a thousands separator.
    renderCell: (row: ReadonlyMap<string, unknown>) => String(row.get('votes')),
  },
]

export default function FirstTable() {
  const [currentPage, setPage] = useState(1)
  const page = { column, currentPage, rowLimit: 3, totalData: rows.length }
  // Seven rows at three a page make three pages; page 3 takes slice(6, 9) and gets just Palembang.
  // The 3 here must stay equal to rowLimit above.
  const shown = rows.slice((currentPage - 1) * 3, currentPage * 3)
  return (
    <>
      <Sample name="Table: striped and numbered, with simple pages">
        <Table
          data={shown}
          config={{ ...page, background: 'zebra', tableConfig: new Set(['SHOW INDEX']) }}
          pagination="simple"
          onChange={({ type, value }) => type === 'change-page' && setPage(value)}
        />
      </Sample>
      <Sample name="Table: with borders">
        <Table data={shown} config={{ ...page, border: 'bordered', space: 'large' }} />
      </Sample>
      <Sample name="Table: while loading, and without rows">
        <Table data={[]} config={{ ...page, tableConfig: new Set(['PLACEHOLDER']) }} />
        <Table data={[]} config={{ column }} />
      </Sample>
      <Sample name="TableHeader and TableFooter by themselves">
        <TableHeader config={{ column }} />
        <TableFooter
          pagination="advance"
          currentPage={currentPage}
          rowLimit={3}
          totalData={30}
          totalPage={10}
          firstIndex={1}
          lastIndex={3}
          onChange={({ value }) => setPage(value)}
        />
      </Sample>
    </>
  )
}
