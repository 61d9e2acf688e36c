import { memo } from 'react'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { pageList } from '../../core/utils/tablePages'
import { Button } from '../buttons/Button'

export interface PageChange {
  type: 'change-page' | 'click-next' | 'click-previous'
  value: number
}

export interface TableFooterProps {
  currentPage: number
  rowLimit: number
  totalData: number
  totalPage: number
  firstIndex: number
  lastIndex: number
  pageLimit?: number
  pagination?: 'simple' | 'advance'
  onChange?: (change: PageChange) => void
}

/** The page buttons below a table. */
export const TableFooter = memo(function TableFooter(props: TableFooterProps) {
  const { currentPage, rowLimit, totalData, totalPage, pagination } = props
  const hasPages = totalData > rowLimit && currentPage <= totalPage
  if (hasPages && pagination === 'simple') return <SimplePages {...props} />
  if (hasPages && pagination === 'advance') return <NumberedPages {...props} />
  return <View marginTop={24} qaTag="table-pagination" />
})

function SimplePages(props: TableFooterProps) {
  const { currentPage, totalPage, totalData, rowLimit, firstIndex, lastIndex, onChange } = props
  const reachableRowCount = Math.min(totalData, totalPage * rowLimit)
  const changePage = (type: PageChange['type'], value: number) => {
    onChange?.({ type: 'change-page', value })
    onChange?.({ type, value })
  }
  return (
    <View flexDirection="row" flexJustifyContent="center" flexAlignItems="center" marginTop={24}>
      <Button
        variant="primary"
        size="small"
        icon="chevron-back"
        qaTag="table-pagination-button"
        disabled={currentPage === 1}
        onClick={() => changePage('click-previous', currentPage - 1)}
      />
      <View marginX={20} flexShrink={1}>
        <Text textAlign="center" qaTag="table-page-info">
          {`${firstIndex} - ${Math.min(lastIndex, totalData)} dari ${reachableRowCount} baris`}
        </Text>
      </View>
      <Button
        variant="primary"
        size="small"
        icon="chevron-next"
        qaTag="table-pagination-button"
        disabled={currentPage === totalPage}
        onClick={() => changePage('click-next', currentPage + 1)}
      />
    </View>
  )
}

function NumberedPages({ currentPage, totalPage, onChange }: TableFooterProps) {
  const goToPage = (value: number) => onChange?.({ type: 'change-page', value })
  return (
    <View marginTop={24} qaTag="table-pagination">
      <View flexDirection="row" flexWrap="wrap" flexJustifyContent="flex-end">
        {currentPage > 1 && <PageButton label="‹" onClick={() => goToPage(currentPage - 1)} />}
        {pageList(currentPage, totalPage).map((page, position) => (
          <PageButton
            // biome-ignore lint/suspicious/noArrayIndexKey: `pageList` can contain "..." twice
            key={position}
            label={String(page)}
            isCurrent={page === currentPage}
            onClick={typeof page === 'number' ? () => goToPage(page) : undefined}
          />
        ))}
        {currentPage !== totalPage && (
          <PageButton label="›" onClick={() => goToPage(currentPage + 1)} />
        )}
      </View>
    </View>
  )
}

function PageButton(props: { label: string; isCurrent?: boolean; onClick?: () => void }) {
  return (
    <Button
      variant={props.isCurrent ? 'primary' : 'text'}
      qaTag="table-pagination-button"
      disabled={!props.onClick}
      onClick={() => props.onClick?.()}
    >
      {props.isCurrent ? props.label : <Text>{props.label}</Text>}
    </Button>
  )
}
