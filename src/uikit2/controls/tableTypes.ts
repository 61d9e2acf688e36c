import type { ReactElement, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { ColorName } from '../primitives/colors'

/** A row's fields by name. The table itself reads only "id". */
export type RowRecord = ReadonlyMap<string, unknown>

export type CellAlign = 'left' | 'center' | 'right'
type TableBorder = 'bordered' | 'horizontal-only' | 'horizontal-vertical' | 'none'
type TableSpace = 'large' | 'medium' | 'none'

export type TableFlag =
  'PLACEHOLDER' | 'CUSTOM PLACEHOLDER' | 'STICKY HEADER' | 'SHOW INDEX' | 'HIDE HEADER'

interface TableColumn {
  header?: ReactNode
  /** Columns without a width share the remaining width of the table. */
  width?: number | string
  cellAlign?: CellAlign
  /** `isSkeleton` is true for the placeholder's rows. */
  renderCell: (row: RowRecord, isSkeleton: true | undefined, position: number) => ReactNode
}

/** The styles of all cells, in the header and the body. */
export interface TableCellStyle {
  cellAlign?: CellAlign
  space?: TableSpace
  border?: TableBorder
  borderWidth?: number
  borderColor?: ColorName
}

export interface TableConfig extends TableCellStyle {
  column: readonly TableColumn[]
  currentPage?: number
  rowLimit?: number
  totalData?: number
  /** The maximum number of pages that can be reached. */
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
