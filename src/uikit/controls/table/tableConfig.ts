import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { PaletteName } from '../../core/theme/colors'

export type RowRecord = ReadonlyMap<string, unknown>

type CellAlign = 'left' | 'center' | 'right'

export interface TableColumn {
  header?: ReactNode
  /** A text such as "90px" fixes the width; without one the column is flexible. */
  width?: string
  cellAlign?: CellAlign
  /** The second argument is true for a row that only holds the place of one that still loads. */
  renderCell: (row: RowRecord, isPlaceholder: boolean | undefined, position: number) => ReactNode
}

export interface TableConfig {
  column: TableColumn[]
  currentPage?: number
  rowLimit?: number
  /** Rows over all pages. */
  totalData?: number
  /** The highest page that may be reached. */
  pageLimit?: number
  /** "PLACEHOLDER", "CUSTOM PLACEHOLDER", "STICKY HEADER", "SHOW INDEX", "HIDE HEADER". */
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
