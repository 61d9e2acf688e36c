import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type Ref, type RefObject, useImperativeHandle, useLayoutEffect, useRef } from 'react'

type Props<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }

/**
 * The recycling list, which keeps the reader's place when its width changes, as when a phone is unfolded.
 * By itself it keeps its distance to the top, and there stand other rows once all have another height.
 */
export function RecyclingList<Item>({ ref, onEndReached, ...props }: Props<Item>) {
  const list = useRef<FlashListRef<Item>>(null)
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>, [])
  const keepPlace = useKeptPlace(list)
  const drawn = useRef<Drawn<Item>>({ latest: [], shown: [] })
  const data = useSharedRows(drawn, props.data)
  const isEndDue = useRef(false)

  // A reader can come to the end of rows that are still being drawn. Until they are there, the page believes
  // that it waits for them and asks for no more, and the list tells of an end only once.
  function tellEnd() {
    isEndDue.current = drawn.current.latest !== drawn.current.shown
    if (!isEndDue.current) onEndReached?.()
  }

  return (
    <FlashList
      {...props}
      data={data}
      ref={list}
      onEndReached={onEndReached && tellEnd}
      onCommitLayoutEffect={() => {
        keepPlace()
        // The list may tell of it by itself right after this.
        queueMicrotask(() => {
          if (isEndDue.current) tellEnd()
        })
      }}
    />
  )
}

/** Between the two there may have been other drawings, which were thrown away. */
interface Drawn<Row> {
  given?: readonly Row[] | null
  latest: Row[]
  /** On the screen. */
  shown: Row[]
}

/**
 * The list notes its rows down while it is drawn. React may throw that drawing away for a more urgent one,
 * which has the rows of before again, and the list would miss those that it knows of. So they change, too.
 */
function useSharedRows<Row>({ current: drawn }: RefObject<Drawn<Row>>, given: Drawn<Row>['given']) {
  'use no memo'
  if (drawn.given !== given) {
    const rows = [...(given ?? [])]
    for (const old of [drawn.latest, drawn.shown]) Object.assign(old, rows, { length: rows.length })
    drawn.given = given
    drawn.latest = rows
  }
  const { latest } = drawn
  useLayoutEffect(() => {
    drawn.shown = latest
  })
  return latest
}

interface Layout {
  width: number
  height: number
  /** Where the rows begin, below the list's header. */
  start: number
  rows: Row[]
}

interface Row {
  index: number
  y: number
  height: number
}

/** What stands in the middle of the window: a point of a row, from 0 at its upper edge to 1. */
interface Place {
  index: number
  point: number
}

/** Returns what to call whenever the list has laid out its rows. */
function useKeptPlace<Item>(ref: RefObject<FlashListRef<Item> | null>) {
  // The rows as they were last laid out: when the new width is known, the list has moved them.
  const last = useRef<Layout>({ width: 0, height: 0, start: 0, rows: [] })
  const kept = useRef<Place>(undefined)

  return function follow() {
    const list = ref.current
    const { width, height } = list?.getWindowSize() ?? { width: 0, height: 0 }
    // In a browser the list of a covered screen has no height.
    if (!list || list.props.horizontal || width === 0 || height === 0) return
    const { current: before } = last
    // A list that is still on its way holds on to the place that it left.
    const place = width === before.width ? undefined : (kept.current ?? findPlace(list, before))
    last.current = { width, height, start: list.getFirstItemOffset(), rows: getRowsInView(list) }
    if (!place) return
    const target = { ...place }
    kept.current = target
    void scrollTo(list, target).then(() => {
      if (kept.current !== target) return
      kept.current = undefined
      follow()
    })
  }
}

async function scrollTo<Item>(list: FlashListRef<Item>, { index, point }: Place) {
  const scroll = () => {
    const row = list.getLayout(index)?.height ?? 0
    const viewOffset = point * row - list.getWindowSize().height / 2
    return list.scrollToIndex({ index, viewOffset })
  }
  await scroll()
  // Only on the arrival are the row and its neighbours laid out at their new width.
  await scroll()
}

/** A reader at the top of the list stays there. */
function findPlace<Item>(
  list: FlashListRef<Item>,
  { height, start, rows }: Layout,
): Place | undefined {
  // The list knows its place by the first row, which a header of another height has moved already.
  const offset = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset()
  const middle = offset + height / 2
  const row = rows.find(({ y, height }) => y <= middle && middle < y + height)
  const isAtTop = offset + start <= 0
  return row && !isAtTop ? { index: row.index, point: (middle - row.y) / row.height } : undefined
}

/** With a neighbour on each side, which can come into view without a new layout. */
function getRowsInView<Item>(list: FlashListRef<Item>): Row[] {
  const { startIndex, endIndex } = list.computeVisibleIndices()
  const rows: Row[] = []
  for (let index = startIndex - 1; index <= endIndex + 1; index++) {
    const layout = list.getLayout(index)
    if (layout) rows.push({ index, y: layout.y, height: layout.height })
  }
  return rows
}
