import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { TableCell } from './TableCell'
import type { TableConfig } from './tableConfig'

export interface TableHeaderProps {
  config: TableConfig
  indexColumnWidth?: string
}

export function TableHeader({ config, indexColumnWidth }: TableHeaderProps) {
  const { common } = useTheme()
  if (config.tableConfig?.has('HIDE HEADER')) return null

  const color = config.headerFontColor ?? common.component.text
  const background = config.headerBackgroundColor ?? common.component.background
  return (
    <View
      flexDirection="row"
      backgroundColor={config.background === 'transparent' ? 'transparent' : background}
    >
      {config.tableConfig?.has('SHOW INDEX') && (
        <TableCell config={config} column={{ width: indexColumnWidth }} isNumber>
          <Text fontWeight="bold" color={color}>
            No
          </Text>
        </TableCell>
      )}
      {config.column.map((column, position) => (
        <TableCell
          // biome-ignore lint/suspicious/noArrayIndexKey: columns have no id
          key={position}
          config={config}
          column={column}
          isLast={position === config.column.length - 1}
        >
          {typeof column.header === 'string' || typeof column.header === 'number' ? (
            <Text fontWeight="bold" color={color}>
              {column.header}
            </Text>
          ) : (
            column.header
          )}
        </TableCell>
      ))}
    </View>
  )
}
