import type { ReactElement, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { ColorName } from '../primitives/colors'

/** Of what a row holds, the table itself reads only its "id". */
export type RowRecord = ReadonlyMap<string, unknown>

export type CellAlign = 'left' | 'center' | 'right'
type TableBorder = 'bordered' | 'horizontal-only' | 'horizontal-vertical' | 'none'
type TableSpace = 'large' | 'medium' | 'none'

export type TableFlag =
  'PLACEHOLDER' | 'CUSTOM PLACEHOLDER' | 'STICKY HEADER' | 'SHOW INDEX' | 'HIDE HEADER'

interface TableColumn {
  header?: ReactNode
  /** Without one the columns share the width. */
  width?: number | string
  cellAlign?: CellAlign
  /** The flag is set while the table draws its skeleton. */
  renderCell: (row: RowRecord, isSkeleton: true | undefined, position: number) => ReactNode
}

/** How every cell looks, of the head and the body. */
export interface TableCellLook {
  cellAlign?: CellAlign
  space?: TableSpace
  border?: TableBorder
  borderWidth?: number
  borderColor?: ColorName
}

export interface TableConfig extends TableCellLook {
  column: readonly TableColumn[]
  currentPage?: number
  rowLimit?: number
  totalData?: number
  /** The most pages that can be reached. */
  pageLimit?: number
  tableConfig?: ReadonlySet<TableFlag>
  background?: 'zebra' | 'hover' | 'transparent' | 'default'
  zebraColor?: ColorName
  rowBackgroundColor?: (row: RowRecord) => ColorName | undefined
  headerBackgroundColor?: ColorName
  headerFontColor?: ColorName
  emptyElement?: ReactElement
  containerStyle?: StyleProp<ViewStyle>
}

export type TableFooterEvent = {
  type: 'change-page' | 'click-next' | 'click-previous'
  value: number
}
