interface Paging {
  currentPage?: number
  rowLimit?: number
  /** The number of rows on all pages. */
  totalData?: number
  /** The highest page that can be opened. */
  pageLimit?: number
}

/** Calculates the number of pages, and the numbers of the first and the last row on the current page. */
export function tablePages({ currentPage, rowLimit = 25, totalData = 0, pageLimit }: Paging) {
  const page = currentPage || 1
  const pages = Math.ceil(totalData / rowLimit)
  const totalPage = pageLimit ? Math.min(pages, pageLimit) : pages
  const firstIndex = currentPage && rowLimit ? (currentPage - 1) * rowLimit + 1 : 0
  return {
    page,
    rowLimit,
    totalData,
    totalPage,
    lastPage: totalPage || page,
    firstIndex,
    lastIndex: firstIndex + rowLimit - 1,
    /** Wide enough for the page's longest row number, and for the header. */
    indexColumnWidth: 20 * Math.max('No'.length, String(page * rowLimit).length),
  }
}

/** The first and last page and those around the current one; "..." stands for the others. */
export function pageList(current: number, total: number): (number | '...')[] {
  const range = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, position) => from + position)
  if (total <= 7) return range(1, total)
  if (current < 5) return [...range(1, 5), '...', total]
  if (current > total - 4) return [1, '...', ...range(total - 4, total)]
  return [1, '...', ...range(current - 1, current + 1), '...', total]
}
