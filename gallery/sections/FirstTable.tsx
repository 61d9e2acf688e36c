import { useState } from 'react'
import { Space, Table } from '@/uikit'

const cities = ['Jakarta', 'Bandung', 'Surabaya', 'Medan', 'Makassar', 'Denpasar', 'Palembang']
const rows = cities.map(
  (city, position) => new Map(Object.entries({ city, votes: 4200 - position })),
)
const column = [
  { header: 'Kota', renderCell: (row: ReadonlyMap<string, unknown>) => String(row.get('city')) },
  {
    header: 'Suara',
    width: '90px',
    cellAlign: 'right' as const,
    renderCell: (row: ReadonlyMap<string, unknown>) => String(row.get('votes')),
  },
]

export default function FirstTable() {
  const [currentPage, setPage] = useState(1)
  const page = { column, currentPage, rowLimit: 3, totalData: rows.length }
  const shown = rows.slice((currentPage - 1) * 3, currentPage * 3)
  return (
    <Space direction="vertical" size={24}>
      <Table
        data={shown}
        config={{ ...page, background: 'zebra', tableConfig: new Set(['SHOW INDEX']) }}
        pagination="simple"
        onChange={({ type, value }) => type === 'change-page' && setPage(value)}
      />
      <Table
        data={shown}
        config={{ ...page, border: 'bordered', space: 'large', totalData: 30 }}
        pagination="advance"
        onChange={({ value }) => setPage(value)}
      />
      <Table data={[]} config={{ ...page, tableConfig: new Set(['PLACEHOLDER']) }} />
      <Table data={[]} config={{ column }} />
    </Space>
  )
}
