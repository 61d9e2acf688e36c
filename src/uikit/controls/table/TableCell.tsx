import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import type { TableColumn, TableConfig } from './tableConfig'

interface TableCellProps {
  config: TableConfig
  column?: Pick<TableColumn, 'width' | 'cellAlign'>
  /** Whether the cell belongs to the column of row numbers, which never grows. */
  isNumber?: boolean
  isLast?: boolean
  children?: ReactNode
}

const alignments = { left: 'flex-start', center: 'center', right: 'flex-end' } as const
const paddings = { none: 0, medium: 6, large: 12 } as const

export function TableCell({ config, column, isNumber, isLast, children }: TableCellProps) {
  const { common } = useTheme()
  // Columns with a width grow only if there is no flexible column to take the remaining space.
  const grows = !isNumber && config.column.every(({ width }) => width)
  const color = colors[config.borderColor || common.component.outline]
  return (
    <View
      flexJustifyContent="center"
      flexAlignItems={
        alignments[column?.cellAlign ?? config.cellAlign ?? 'left'] ?? alignments.left
      }
      padding={paddings[config.space ?? 'medium'] ?? paddings.medium}
      // Not as `flexBasis`: in a horizontal list a phone ignores it, and the columns would be as wide as each row's text.
      {...(column?.width ? { flexGrow: grows ? 1 : 0, width: column.width } : { flex: 1 })}
      style={[{ borderStyle: 'solid', borderColor: color }, getBorderStyle(config, isLast)]}
    >
      {children}
    </View>
  )
}

function getBorderStyle({ border, borderWidth }: TableConfig, isLast?: boolean): ViewStyle {
  const width = Number.parseFloat(borderWidth ?? '1px')
  const horizontal = { borderTopWidth: width, borderBottomWidth: width }
  if (border === 'bordered') return { borderWidth: width }
  if (border === 'horizontal-vertical') {
    return { ...horizontal, borderRightWidth: isLast ? 0 : width }
  }
  return !border || border === 'horizontal-only' ? horizontal : {}
}
