import type { ReactNode } from 'react'
import type { ColorName } from '../primitives/colors'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { TableCell } from './TableCell'
import type { TableConfig } from './tableTypes'

export interface TableHeaderProps {
  config: TableConfig
  indexColumnWidth?: number | string
}

export function TableHeader({ config, indexColumnWidth }: TableHeaderProps) {
  const { common } = useTheme()
  if (config.tableConfig?.has('HIDE HEADER')) return null
  const fontColor = config.headerFontColor ?? common.component.text
  const background = config.headerBackgroundColor ?? common.component.background
  return (
    <View
      flexDirection="row"
      backgroundColor={config.background === 'transparent' ? 'transparent' : background}
    >
      {config.tableConfig?.has('SHOW INDEX') && (
        <TableCell cellStyle={config} width={indexColumnWidth}>
          <HeaderText color={fontColor} content="No" />
        </TableCell>
      )}
      {config.column.map(({ header, width, cellAlign }, index) => (
        <TableCell
          // biome-ignore lint/suspicious/noArrayIndexKey: columns have no id
          key={index}
          cellStyle={config}
          width={width}
          align={cellAlign}
          isLast={index === config.column.length - 1}
        >
          <HeaderText color={fontColor} content={header} />
        </TableCell>
      ))}
    </View>
  )
}

function HeaderText({ color, content }: { color: ColorName; content: ReactNode }) {
  if (typeof content !== 'string' && typeof content !== 'number') return content
  return (
    <Text fontWeight="bold" color={color}>
      {content}
    </Text>
  )
}
