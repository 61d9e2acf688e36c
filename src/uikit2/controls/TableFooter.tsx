import { pageList } from '@/uikit/core/utils/tablePages'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { Button } from './Button'
import type { TableFooterEvent } from './tableTypes'

export interface TableFooterProps {
  currentPage: number
  totalPage: number
  totalData: number
  rowLimit: number
  firstIndex: number
  lastIndex: number
  pageLimit?: number
  pagination?: 'simple' | 'advance'
  onChange?: (event: TableFooterEvent) => void
}

/** The page buttons of a table. They are hidden if there is only one page, or if `currentPage` is after the last. */
export function TableFooter(props: TableFooterProps) {
  const { currentPage, totalPage, totalData, rowLimit, pagination } = props
  const hasPages = totalData > rowLimit && currentPage <= totalPage
  if (hasPages && pagination === 'simple') return <SimpleFooter {...props} />
  return (
    <View qaTag="table-pagination" width="100%" flexDirection="row" marginTop={24}>
      {hasPages && pagination === 'advance' && <PageButtons {...props} />}
    </View>
  )
}

function SimpleFooter(props: TableFooterProps) {
  const { currentPage, totalPage, totalData, rowLimit, firstIndex, lastIndex, onChange } = props
  const reachableRowCount = Math.min(totalData, totalPage * rowLimit)
  return (
    <View
      width="100%"
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent="center"
      marginTop={24}
    >
      <Button
        qaTag="table-pagination-button"
        size="small"
        icon={{ name: 'chevron-left' }}
        disabled={currentPage === 1}
        onClick={() => reportPage(onChange, 'click-previous', currentPage - 1)}
      />
      <Text qaTag="table-page-info" marginLeft={20} marginRight={20}>
        {`${firstIndex} - ${Math.min(lastIndex, totalData)} dari ${reachableRowCount} baris`}
      </Text>
      <Button
        qaTag="table-pagination-button"
        size="small"
        icon={{ name: 'chevron-right' }}
        disabled={currentPage === totalPage}
        onClick={() => reportPage(onChange, 'click-next', currentPage + 1)}
      />
    </View>
  )
}

function PageButtons({ currentPage, totalPage, onChange }: TableFooterProps) {
  return (
    <View
      flex={1}
      flexDirection="row"
      flexWrap="wrap"
      flexAlignItems="center"
      flexJustifyContent="flex-end"
    >
      {currentPage > 1 && (
        <Button
          qaTag="table-pagination-button"
          variant="transparent"
          onClick={() => reportPage(onChange, 'click-previous', currentPage - 1)}
        >
          ‹
        </Button>
      )}
      {pageList(currentPage, totalPage).map((page, index) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: both gaps have the same text
          key={index}
          qaTag="table-pagination-button"
          variant={page === currentPage ? 'primary' : 'transparent'}
          disabled={page === '...'}
          onClick={() => onChange?.({ type: 'change-page', value: Number(page) })}
        >
          {page === currentPage ? String(page) : <Text>{page}</Text>}
        </Button>
      ))}
      {currentPage !== totalPage && (
        <Button
          qaTag="table-pagination-button"
          variant="transparent"
          onClick={() => reportPage(onChange, 'click-next', currentPage + 1)}
        >
          ›
        </Button>
      )}
    </View>
  )
}

function reportPage(
  onChange: TableFooterProps['onChange'],
  type: 'click-next' | 'click-previous',
  value: number,
) {
  onChange?.({ type: 'change-page', value })
  onChange?.({ type, value })
}
