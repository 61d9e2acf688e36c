import type { ReactElement } from 'react'
import { ScrollView } from 'react-native'
import { tablePages } from '@/uikit/core/utils/tablePages'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { TableBody } from './TableBody'
import { TableFooter } from './TableFooter'
import { TableHeader } from './TableHeader'
import type { RowRecord, TableConfig, TableFooterEvent } from './tableTypes'

export interface TableProps {
  /** The rows of the current page. */
  data?: readonly RowRecord[]
  config: TableConfig
  pagination?: 'simple' | 'advance'
  onChange?: (event: TableFooterEvent) => void
  /** Replaces the page buttons. */
  footer?: ReactElement
}

/** A table that scrolls horizontally. The caller stores the current page, and changes it in `onChange`. */
export function Table({ data = [], config, pagination, onChange, footer }: TableProps) {
  const { type } = useTheme()
  const { pageLimit, tableConfig } = config
  const { page, lastPage, indexColumnWidth, ...pages } = tablePages(config)
  const hasRows = tableConfig?.has('PLACEHOLDER') || (data.length > 0 && page <= lastPage)
  const body = hasRows ? (
    <TableBody
      data={data}
      config={config}
      offset={(page - 1) * pages.rowLimit}
      indexWidth={indexColumnWidth}
    />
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
          <TableHeader config={config} indexColumnWidth={indexColumnWidth} />
          {tableConfig?.has('STICKY HEADER') ? <ScrollView>{body}</ScrollView> : body}
        </View>
      </ScrollView>
      {footer ??
        (pagination && (
          <TableFooter
            {...pages}
            currentPage={page}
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
