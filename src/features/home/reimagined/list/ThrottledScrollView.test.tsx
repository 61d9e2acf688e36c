import { act, render, screen } from '@testing-library/react-native'
import { type ReactNode, Suspense, use, useEffect, useLayoutEffect, useState } from 'react'
import { ThrottledScrollView } from './ThrottledScrollView'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

let log: string[] = []

/** Sends a scroll event and clears it afterwards, as React Native does. */
function scroll(y: number) {
  const event = { nativeEvent: { contentOffset: { y } } }
  screen.getByTestId('list').props.onScroll(event)
  Object.assign(event, { nativeEvent: null })
}

function runTimers() {
  while (jest.getTimerCount() > 0) act(() => jest.advanceTimersToNextTimer())
}

interface Props {
  offset: number
  whileRendering: { offset: number; scrollTo: number[] }
}

/** Renders twice for each offset, like FlashList, which moves its rows once it has measured them. */
function Rows({ offset, whileRendering }: Props) {
  const [measured, setMeasured] = useState(0)
  useLayoutEffect(() => {
    if (measured !== offset) setMeasured(offset)
    else if (offset === whileRendering.offset) whileRendering.scrollTo.forEach(scroll)
  }, [offset, whileRendering, measured])
  useEffect(() => {
    if (measured === offset) log.push(`committed ${offset}`)
  }, [offset, measured])
  return null
}

function List({ renderRows }: { renderRows: (offset: number) => ReactNode }) {
  const [offset, setOffset] = useState(0)
  return (
    <Suspense>
      <ThrottledScrollView
        testID="list"
        onScroll={({ nativeEvent }) => {
          log.push(`onScroll ${nativeEvent.contentOffset.y}`)
          setOffset(nativeEvent.contentOffset.y)
        }}
      />
      {renderRows(offset)}
    </Suspense>
  )
}

it.each([
  ['waits for the commit', 1100, [1150, 1200], ['committed 1100', 'onScroll 1200']],
  ['is called at once far below the rows', 1100, [1300], ['onScroll 1300', 'committed 1100']],
  ['is called at once far above the rows', 900, [700], ['onScroll 700', 'committed 900']],
])('while rows are being rendered, onScroll %s', (_name, offset, scrollTo, order) => {
  const whileRendering = { offset, scrollTo }
  render(<List renderRows={offset => <Rows offset={offset} whileRendering={whileRendering} />} />)
  act(() => scroll(1000))
  runTimers()
  log = []
  act(() => scroll(offset))
  runTimers()
  expect(log.slice(0, 3)).toEqual([`onScroll ${offset}`, ...order])
  // The last event is sent twice, because FlashList may have ignored it the first time.
  const last = scrollTo.at(-1)
  expect(log.slice(-2)).toEqual([`committed ${last}`, `onScroll ${last}`])
})

const never = new Promise<undefined>(() => {})
const SuspendedRows = () => use(never)

test('onScroll gets the last offset even if the rows before it are suspended', async () => {
  render(<List renderRows={offset => offset > 0 && <SuspendedRows />} />)
  log = []
  await act(async () => scroll(100))
  await act(async () => scroll(200))
  expect(log).toEqual(['onScroll 100'])
  await act(async () => jest.runAllTimers())
  expect(log).toEqual(['onScroll 100', 'onScroll 200'])
})
