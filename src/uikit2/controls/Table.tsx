import type { ReactElement } from 'react'
import { ScrollView } from 'react-native'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { TableBody } from './TableBody'
import { TableFooter } from './TableFooter'
import { TableHeader } from './TableHeader'
import { indexColumnWidth, tablePages } from './tablePages'
import type { TableConfig, TableFooterEvent, TableRow } from './tableTypes'

export interface TableProps<Row extends TableRow> {
  /** The rows of the current page. */
  data?: readonly Row[]
  config: TableConfig<Row>
  pagination?: 'simple' | 'advance'
  onChange?: (event: TableFooterEvent) => void
  /** Stands in the place of the page buttons. */
  footer?: ReactElement
}

/** A grid that scrolls sideways. The caller holds its page and answers the page buttons. */
export function Table<Row extends TableRow>({
  data = [],
  config,
  pagination,
  onChange,
  footer,
}: TableProps<Row>) {
  const { type } = useTheme()
  const { rowLimit = 25, totalData = 0, pageLimit, tableConfig } = config
  const { lastPage, offset, ...pages } = tablePages(config)
  const indexWidth = indexColumnWidth(offset, rowLimit)
  const hasRows =
    tableConfig?.has('PLACEHOLDER') || (data.length > 0 && pages.currentPage <= lastPage)
  const body = hasRows ? (
    <TableBody data={data} config={config} offset={offset} indexWidth={indexWidth} />
  ) : (
    <EmptyRow element={config.emptyElement} />
  )
  return (
    <View flexDirection="column">
      <ScrollView
        horizontal
        indicatorStyle={type === 'dark' ? 'white' : 'black'}
        contentContainerStyle={fullWidth}
      >
        <View flex={1} style={config.containerStyle}>
          <TableHeader config={config} indexColumnWidth={indexWidth} />
          {tableConfig?.has('STICKY HEADER') ? <ScrollView>{body}</ScrollView> : body}
        </View>
      </ScrollView>
      {footer ??
        (pagination && (
          <TableFooter
            {...pages}
            totalData={totalData}
            rowLimit={rowLimit}
            pageLimit={pageLimit}
            pagination={pagination}
            onChange={onChange}
          />
        ))}
    </View>
  )
}

function EmptyRow({ element }: { element?: ReactElement }) {
  const { table } = useTheme()
  return (
    <View
      qaTag="table-empty"
      flexAlignItems="center"
      paddingY={80}
      backgroundColor={table.background.empty}
    >
      {element ?? (
        <Text fontWeight="bold" colorScheme="secondary">
          Data tidak ditemukan atau data masih kosong
        </Text>
      )}
    </View>
  )
}

const fullWidth = { minWidth: '100%' } as const
