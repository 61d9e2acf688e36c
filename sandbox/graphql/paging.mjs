import { ApiError } from './apiError.mjs'

export const timeOf = record =>
  record.publishedAt ||
  record.latestPublishedAt ||
  record.lastStoryAddedAt ||
  record.createdAt ||
  ''

/**
 * One page of a list that is sorted newest first. With "PAGE" the cursor is a page number from "1". With "BEFORE" and
 * "AFTER" it is a time, and the entries nearest to this time come first. Without a cursor "BEFORE" begins with the
 * newest entry and "AFTER" with the oldest, or the request fails if the list `needsTime`. With `inclusive` an entry of
 * exactly this time is included, which the app uses to find a story and its neighbour.
 */
export function page(
  list,
  { cursor, cursorType, size },
  { inclusive = false, needsTime = false, time = timeOf } = {},
) {
  const wanted = size ?? 10
  if (cursorType === 'BEFORE' || cursorType === 'AFTER') {
    if (cursor ? !isTime(cursor) : needsTime) {
      const message = `cursor "${cursor ?? ''}" is not a time`
      throw new ApiError(`InvalidArgument: ${message}`, { code: 'InvalidArgument', message })
    }
    return pageByTime(list, { cursor, cursorType, size: wanted }, { inclusive, time })
  }
  const number = Math.max(1, Number.parseInt(cursor, 10) || 1)
  const start = (number - 1) * wanted
  const hasMore = start + wanted < list.length
  return toPage(list.slice(start, start + wanted), list.length, {
    cursor: cursor || '1',
    cursorType: 'PAGE',
    size: wanted,
    hasMore,
    nextCursor: hasMore ? String(number + 1) : '',
  })
}

/** For lists that are requested with different page sizes: the next cursor is the offset where this page ended. */
export function pageByOffset(list, args) {
  const passed = /^setelah-(\d+)$/.exec(args.cursor ?? '')
  if (!passed && args.cursorType !== 'PAGE') return page(list, args)
  const size = args.size ?? 10
  const start = passed ? Number(passed[1]) : ((Number.parseInt(args.cursor, 10) || 1) - 1) * size
  const hasMore = start + size < list.length
  return toPage(list.slice(start, start + size), list.length, {
    cursor: args.cursor || '1',
    cursorType: 'PAGE',
    size,
    hasMore,
    nextCursor: hasMore ? `setelah-${start + size}` : '',
  })
}

const isTime = cursor => /^\d{4}-/.test(cursor) && !Number.isNaN(Date.parse(cursor))

function pageByTime(list, { cursor, cursorType, size }, { inclusive, time }) {
  const edge = Date.parse(cursor ?? '')
  const isBefore = cursorType === 'BEFORE'
  const distance = record => (isBefore ? 1 : -1) * (edge - Date.parse(time(record)))
  const reached = Number.isNaN(edge)
    ? list
    : list.filter(record => distance(record) > 0 || (inclusive && distance(record) === 0))
  const ordered = isBefore ? reached : [...reached].reverse()
  const edges = ordered.slice(0, size)
  const hasMore = ordered.length > size
  const step = inclusive ? (isBefore ? -1 : 1) : 0
  const next = hasMore ? Date.parse(time(edges.at(-1))) + step : Number.NaN
  return toPage(edges, reached.length, {
    cursor: cursor || '1',
    cursorType,
    size,
    hasMore,
    nextCursor: Number.isNaN(next) ? '' : new Date(next).toISOString(),
  })
}

const toPage = (edges, count, info) => ({
  edges,
  cursorInfo: { ...info, count, countPage: Math.ceil(count / Math.max(1, info.size)) },
})

export const newestFirst = list =>
  [...list].sort((a, b) => (timeOf(a) < timeOf(b) ? 1 : timeOf(a) > timeOf(b) ? -1 : 0))

/** Applies `change` to each record of a page, for lists that wrap their records in another object. */
export const mapEdges = (paged, change) => ({ ...paged, edges: paged.edges.map(change) })
