/*
 * Checks the page buttons and the row numbers of a paged table.
 */
import { pageList, tablePages } from './tablePages'

test.each([
  [4, 7, '1 2 3 4 5 6 7'],
  [4, 8, '1 2 3 4 5 ... 8'],
  [5, 8, '1 ... 4 5 6 7 8'],
  [6, 10, '1 ... 5 6 7 ... 10'],
  [16, 20, '1 ... 15 16 17 ... 20'],
  [17, 20, '1 ... 16 17 18 19 20'],
])('on page %d of %d the page buttons are %s', (current, total, pages) => {
  expect(pageList(current, total).join(' ')).toBe(pages)
})

// Page 5 starts at 4 * 25 + 1 = 101. Without a current page the first index is 0, and `pageLimit`
// cuts 8 pages to 3.
test.each([
  [{ currentPage: 5, totalData: 200 }, 101, 125, 8, 60],
  [{ totalData: 200, pageLimit: 3 }, 0, 24, 3, 40],
])('%j shows the rows %d to %d of %d pages', (paging, firstIndex, lastIndex, totalPage, width) => {
  const pages = { firstIndex, lastIndex, totalPage, indexColumnWidth: width }
  expect(tablePages(paging)).toMatchObject(pages)
})
