import { act, render, screen } from '@testing-library/react-native'
import {
  Suspense,
  startTransition,
  use,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react'
import { PatientScrollView } from './PatientScrollView'

let log: string[]

/** Like React Native, it empties the event afterwards. */
function scroll(y: number) {
  const event = { nativeEvent: { contentOffset: { y } } }
  screen.getByTestId('list').props.onScroll(event)
  Object.assign(event, { nativeEvent: null })
}

interface Props {
  from: number
  /** Where the reader scrolls to while the rows from 100 on are being drawn. */
  further: number[]
}

function Rows({ from, further }: Props) {
  const [placed, setPlaced] = useState(0)
  useLayoutEffect(() => {
    // The list moves its rows once it knows their heights.
    if (placed !== from) setPlaced(from)
    else if (from === 100) further.forEach(scroll)
  }, [from, further, placed])
  useEffect(() => {
    if (placed === from) log.push(`done ${from}`)
  }, [from, placed])
  return null
}

function List({ further }: Pick<Props, 'further'>) {
  const [from, setFrom] = useState(0)
  return (
    <PatientScrollView
      testID="list"
      onScroll={({ nativeEvent }) => {
        log.push(`told ${nativeEvent.contentOffset.y}`)
        setFrom(nativeEvent.contentOffset.y)
      }}
    >
      <Rows from={from} further={further} />
    </PatientScrollView>
  )
}

/** What was heard of in one drawing is drawn in the next. */
function drawAll() {
  while (jest.getTimerCount() > 0) act(() => jest.advanceTimersToNextTimer())
}

it.each([
  ['hears of the next places once it is done', [200, 300], ['done 100', 'told 250', 'told 300']],
  [
    'hears at once of one who is too far ahead',
    [600],
    ['told 250', 'done 100', 'told 400', 'told 550', 'told 600'],
  ],
  [
    'first draws what is seen by one who has left its rows behind',
    [900],
    ['told 450', 'done 100', 'told 600', 'told 750', 'told 900'],
  ],
])('a list that draws %s', (_name, further, order) => {
  jest.useFakeTimers()
  log = []
  render(<List further={further} />)
  drawAll()
  act(() => scroll(100))
  drawAll()
  const heard = log
    .filter(entry => entry.startsWith('told') || entry === 'done 100')
    .filter((entry, place, all) => entry !== all[place - 1])
  expect(heard).toEqual(['told 100', ...order])
  // The list may have been deaf.
  expect(log.slice(-2)).toEqual([`done ${further.at(-1)}`, `told ${further.at(-1)}`])
})

let setPage: (page: number) => void

const never = new Promise<undefined>(() => {})
const Rest = ({ page }: { page: number }) => (page === 0 ? undefined : use(never))

function Pages({ onScroll }: { onScroll: (place: number) => void }) {
  const [page, show] = useState(0)
  setPage = show
  const list = useMemo(
    () => (
      <PatientScrollView
        key="list"
        testID="list"
        aria-label={`Page ${page}`}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      />
    ),
    [page, onScroll],
  )
  return (
    <Suspense>
      {list}
      <Rest page={page} />
    </Suspense>
  )
}

test('a list whose drawing was given up hears of the reader, and again in case it was deaf', async () => {
  jest.useFakeTimers()
  const told = jest.fn()
  render(<Pages onScroll={told} />)
  const wait = () => act(async () => jest.runAllTimers())
  await wait()
  await act(async () => startTransition(() => setPage(1)))
  await act(async () => setPage(0))
  await act(async () => scroll(100))
  for (let turn = 0; turn < 3; turn++) await wait()
  expect(told.mock.calls).toEqual([[100], [100]])
})

afterEach(() => jest.useRealTimers())
