import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { tablePages } from '../../core/utils/tablePages'
import { type PageChange, TableFooter } from './TableFooter'
import { TableHeader } from './TableHeader'
import { TableRow } from './TableRow'
import type { RowRecord, TableConfig } from './tableConfig'

export interface TableProps {
  /** The rows of the page to show. */
  data: RowRecord[]
  config: TableConfig
  pagination?: 'simple' | 'advance'
  /**
   * Called with the page that the reader has chosen. The caller has to change `config.currentPage`. With the pagination
   * "simple" each press calls it twice: first with the type "change-page", then with "click-previous" or "click-next".
   */
  onChange?: (change: PageChange) => void
  /** Replaces the page buttons. */
  footer?: ReactNode
}

export function Table({ data, config, pagination, onChange, footer }: TableProps) {
  const { type } = useTheme()
  const pages = tablePages(config)
  const indexColumnWidth = `${pages.indexColumnWidth}px`
  const isPlaceholder = config.tableConfig?.has('PLACEHOLDER')
  const rows = isPlaceholder ? placeholderRows(pages.rowLimit) : data
  const hasRows = isPlaceholder || (rows.length > 0 && pages.page <= pages.lastPage)

  const body =
    hasRows &&
    rows.map((row, position) => (
      <TableRow
        key={String(row.get('id') ?? position)}
        row={row}
        position={position}
        number={(pages.page - 1) * pages.rowLimit + position + 1}
        config={config}
        indexColumnWidth={indexColumnWidth}
      />
    ))
  return (
    <View>
      <ScrollView
        horizontal
        indicatorStyle={type === 'dark' ? 'white' : 'black'}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View flex={1} style={config.containerStyle}>
          <TableHeader config={config} indexColumnWidth={indexColumnWidth} />
          {config.tableConfig?.has('STICKY HEADER') ? <ScrollView>{body}</ScrollView> : body}
        </View>
      </ScrollView>
      {/* Outside the horizontal ScrollView, in which its text would never wrap. */}
      {!hasRows && <EmptyRow>{config.emptyElement}</EmptyRow>}
      {footer ??
        (pagination && (
          <TableFooter
            currentPage={pages.page}
            totalData={pages.totalData}
            rowLimit={pages.rowLimit}
            firstIndex={pages.firstIndex}
            lastIndex={pages.lastIndex}
            pageLimit={config.pageLimit}
            totalPage={pages.totalPage}
            pagination={pagination}
            onChange={onChange}
          />
        ))}
    </View>
  )
}

function placeholderRows(count: number): RowRecord[] {
  return Array.from(
    { length: count },
    (_, position) => new Map([['id', `placeholder-${position}`]]),
  )
}

function EmptyRow({ children }: { children?: ReactNode }) {
  const { scheme, table } = useTheme()
  return (
    <View
      flexDirection="row"
      flexJustifyContent="center"
      paddingY={80}
      backgroundColor={table.background.empty}
    >
      {children ?? (
        <Text fontWeight="bold" textAlign="center" color={scheme.secondary}>
          Data tidak ditemukan atau data masih kosong
        </Text>
      )}
    </View>
  )
}
