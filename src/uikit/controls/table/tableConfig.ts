import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { PaletteName } from '../../core/theme/colors'

export type RowRecord = ReadonlyMap<string, unknown>

type CellAlign = 'left' | 'center' | 'right'

export interface TableColumn {
  header?: ReactNode
  /**
   * A text such as "90px". Columns without a width share the remaining space. If every column has a width, all of them
   * grow to fill the table.
   */
  width?: string
  cellAlign?: CellAlign
  /** `isPlaceholder` is true for the rows of the skeleton. */
  renderCell: (row: RowRecord, isPlaceholder: boolean | undefined, position: number) => ReactNode
}

export interface TableConfig {
  column: TableColumn[]
  currentPage?: number
  rowLimit?: number
  /** The number of rows on all pages. */
  totalData?: number
  /** The highest page that can be opened. */
  pageLimit?: number
  /**
   * "PLACEHOLDER" shows skeleton rows. If "CUSTOM PLACEHOLDER" is set, too, `renderCell` renders their cells. "SHOW
   * INDEX" adds a column with row numbers. The other flags are "STICKY HEADER" and "HIDE HEADER".
   */
  tableConfig?: ReadonlySet<string>
  background?: 'hover' | 'zebra' | 'transparent'
  zebraColor?: PaletteName
  rowBackgroundColor?: (row: RowRecord) => PaletteName | undefined
  cellAlign?: CellAlign
  space?: 'none' | 'medium' | 'large'
  border?: 'bordered' | 'horizontal-only' | 'horizontal-vertical' | 'none'
  borderWidth?: string
  borderColor?: PaletteName
  headerBackgroundColor?: PaletteName
  headerFontColor?: PaletteName
  containerStyle?: StyleProp<ViewStyle>
  emptyElement?: ReactNode
}
