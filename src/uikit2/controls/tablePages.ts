import type { TableConfig, TableRow } from './tableTypes'

type Paging = Pick<TableConfig<TableRow>, 'currentPage' | 'rowLimit' | 'totalData' | 'pageLimit'>

/** Where the rows of a page stand among all rows. */
export function tablePages({ currentPage, rowLimit = 25, totalData = 0, pageLimit }: Paging) {
  const page = currentPage || 1
  const pages = Math.ceil(totalData / rowLimit)
  const totalPage = pageLimit ? Math.min(pages, pageLimit) : pages
  const firstIndex = currentPage && rowLimit ? (currentPage - 1) * rowLimit + 1 : 0
  return {
    currentPage: page,
    totalPage,
    lastPage: totalPage || page,
    firstIndex,
    lastIndex: firstIndex + rowLimit - 1,
    /** How many rows stand before this page. */
    offset: (page - 1) * rowLimit,
  }
}

/** Room for the longest row number of a page, or for its head. */
export function indexColumnWidth(offset: number, rowLimit: number) {
  return 20 * Math.max('No'.length, String(offset + rowLimit).length)
}

/** The numbers to choose from, with "..." for each gap. Beyond seven pages there are always seven. */
export function pageLabels(total: number, current: number): string[] {
  const range = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, index) => String(from + index))
  if (total <= 7) return range(1, total)
  if (current < 5) return [...range(1, 5), '...', String(total)]
  if (current > total - 4) return ['1', '...', ...range(total - 4, total)]
  return ['1', '...', ...range(current - 1, current + 1), '...', String(total)]
}
