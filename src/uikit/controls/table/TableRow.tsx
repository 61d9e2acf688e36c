import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { TableCell } from './TableCell'
import type { RowRecord, TableColumn, TableConfig } from './tableConfig'

interface TableRowProps {
  row: RowRecord
  /** The row's index on the current page. */
  position: number
  /** The row's number, counted over all pages. */
  number: number
  config: TableConfig
  indexColumnWidth: string
}

export function TableRow(props: TableRowProps) {
  const { row, position, number, config, indexColumnWidth } = props
  const { common, table } = useTheme()
  const isPlaceholder = config.tableConfig?.has('PLACEHOLDER')
  const isStriped = config.background === 'zebra' && position % 2 === 0 && !isPlaceholder
  const regularColor = config.rowBackgroundColor?.(row) ?? common.component.background
  const background = isStriped ? (config.zebraColor ?? table.background.zebra) : regularColor
  return (
    <View
      flexDirection="row"
      backgroundColor={config.background === 'transparent' ? 'transparent' : background}
    >
      {config.tableConfig?.has('SHOW INDEX') && (
        <TableCell config={config} column={{ width: indexColumnWidth }} isNumber>
          <Text fontWeight="bold">{number}</Text>
        </TableCell>
      )}
      {config.column.map((column, index) => (
        <TableCell
          // biome-ignore lint/suspicious/noArrayIndexKey: columns have no id
          key={index}
          config={config}
          column={column}
          isLast={index === config.column.length - 1}
        >
          {isPlaceholder && !config.tableConfig?.has('CUSTOM PLACEHOLDER') ? (
            <View
              width="100%"
              minWidth={80}
              minHeight={18}
              backgroundColor={table.background.placeholder}
            />
          ) : (
            <CellContent
              column={column}
              row={row}
              isPlaceholder={isPlaceholder}
              position={position}
            />
          )}
        </TableCell>
      ))}
    </View>
  )
}

interface CellContentProps {
  column: TableColumn
  row: RowRecord
  isPlaceholder?: boolean
  position: number
}

function CellContent({ column, row, isPlaceholder, position }: CellContentProps) {
  const { common } = useTheme()
  const content = column.renderCell(row, isPlaceholder || undefined, position)
  if (typeof content !== 'string' && typeof content !== 'number') return content
  return <Text color={common.component.text}>{content}</Text>
}
