import type { ReactNode } from 'react'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { TableCell } from './TableCell'
import type { RowRecord, TableConfig } from './tableTypes'

interface TableBodyProps {
  data: readonly RowRecord[]
  config: TableConfig
  /** The number of rows on the previous pages. */
  offset: number
  indexWidth: number
}

export function TableBody({ data, config, offset, indexWidth }: TableBodyProps) {
  const { common, table } = useTheme()
  const { rowLimit = 25, tableConfig, background = 'hover' } = config
  const isSkeleton = tableConfig?.has('PLACEHOLDER') ?? false
  const rows = isSkeleton ? skeletonRows(rowLimit) : data

  const colorOf = (row: RowRecord, position: number) => {
    if (background === 'zebra' && !isSkeleton && position % 2 === 0) {
      return config.zebraColor ?? table.background.zebra
    }
    if (background === 'transparent') return 'transparent'
    return config.rowBackgroundColor?.(row) ?? common.component.background
  }

  return rows.map((row, position) => (
    <View
      key={String(row.get('id') ?? position)}
      qaTag="row"
      flexDirection="row"
      flexAlignItems="stretch"
      backgroundColor={colorOf(row, position)}
    >
      {tableConfig?.has('SHOW INDEX') && (
        <TableCell cellStyle={config} width={indexWidth}>
          <Text fontWeight="bold">{offset + position + 1}</Text>
        </TableCell>
      )}
      {config.column.map((column, index) => (
        <TableCell
          // biome-ignore lint/suspicious/noArrayIndexKey: columns have no id
          key={index}
          cellStyle={config}
          width={column.width}
          align={column.cellAlign}
          isLast={index === config.column.length - 1}
        >
          {isSkeleton && !tableConfig?.has('CUSTOM PLACEHOLDER') ? (
            <SkeletonBar />
          ) : (
            <CellContent>{column.renderCell(row, isSkeleton || undefined, position)}</CellContent>
          )}
        </TableCell>
      ))}
    </View>
  ))
}

function CellContent({ children }: { children: ReactNode }) {
  const { common } = useTheme()
  if (typeof children !== 'string' && typeof children !== 'number') return children
  return <Text color={common.component.text}>{children}</Text>
}

function SkeletonBar() {
  const { table } = useTheme()
  return (
    <View width="100%" minWidth={80} height={18} backgroundColor={table.background.placeholder} />
  )
}

/** Rows with nothing but an id. `renderCell` gets them only if the table has a "CUSTOM PLACEHOLDER". */
function skeletonRows(count: number): RowRecord[] {
  return Array.from({ length: count }, (_, index) => new Map([['id', `placeholder-${index}`]]))
}
