import type { ReactNode } from 'react'
import type { DimensionValue, ViewStyle } from 'react-native'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { stripUnit } from '../utils/stripUnit'
import type { CellAlign, TableCellStyle } from './tableTypes'

const paddings = { large: 12, medium: 6, none: 0 } as const
const alignments = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

interface TableCellProps {
  cellStyle: TableCellStyle
  width?: number | string
  align?: CellAlign
  isLast?: boolean
  children?: ReactNode
}

/** A cell of the header or the body. */
export function TableCell({ cellStyle, width, align, isLast = false, children }: TableCellProps) {
  const { common } = useTheme()
  const { space = 'medium', border = 'horizontal-only', borderWidth = 1 } = cellStyle
  const sides: ViewStyle = {
    borderColor: colors[cellStyle.borderColor ?? common.component.outline],
    ...(border !== 'none' && { borderTopWidth: borderWidth, borderBottomWidth: borderWidth }),
    ...(border === 'bordered' && { borderLeftWidth: borderWidth, borderRightWidth: borderWidth }),
    ...(border === 'horizontal-vertical' && !isLast && { borderRightWidth: borderWidth }),
  }
  return (
    <View
      qaTag="column"
      flex={width === undefined ? 1 : undefined}
      width={width === undefined ? undefined : (stripUnit(width) as DimensionValue)}
      flexAlignItems={alignments[align ?? cellStyle.cellAlign ?? 'left']}
      flexJustifyContent="center"
      style={[{ padding: paddings[space] }, sides]}
    >
      {children}
    </View>
  )
}
