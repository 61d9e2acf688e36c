import { useLayoutState } from '@shopify/flash-list'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Suspense, startTransition, use, useLayoutEffect, useState } from 'react'
import { ScrollView, Text } from 'react-native'
import { RecyclingList } from '.'

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = { x: 0, y: 0, width: 400, height: 900 }
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: () => size,
    measureFirstChildLayout: () => size,
    measureItemLayout: () => ({ ...size, height: 100 }),
  }
})

interface Content {
  rows: string[]
  /** Suspends the page after the list has rendered its rows, so that React can discard this render. */
  pause?: Promise<void>
}

const onEndReached = jest.fn()

let show: (content: Content) => void
let rerenderPage: () => void
let rerenderList: () => void

const Pause = ({ until }: { until: Promise<void> }) => use(until) as undefined

function Row({ name }: { name: string }) {
  const [count, setCount] = useLayoutState(0)
  useLayoutEffect(() => {
    rerenderList = () => setCount(count + 1)
  })
  return <Text>{name.toUpperCase()}</Text>
}

function Page({ first }: { first: string[] }) {
  const [{ rows, pause }, setContent] = useState<Content>({ rows: first })
  const [count, setCount] = useState(0)
  show = setContent
  rerenderPage = () => setCount(count + 1)
  return (
    <Suspense>
      <RecyclingList
        data={rows}
        extraData={count}
        keyExtractor={row => row}
        onEndReached={onEndReached}
        renderItem={({ item }) => <Row name={item} />}
      />
      {pause && <Pause until={pause} />}
    </Suspense>
  )
}

const getShown = () =>
  screen
    .queryAllByText(/./)
    .map(({ children }) => children.join(''))
    .sort()
    .join('')

async function open(first: string) {
  jest.useFakeTimers()
  render(<Page first={[...first]} />)
  await act(async () => jest.runAllTimers())
  expect(getShown()).toBe(first.toUpperCase())
}

function createPause() {
  let goOn = () => {}
  const pause = new Promise<void>(resolve => {
    goOn = resolve
  })
  return { pause, goOn }
}

afterEach(() => jest.useRealTimers())

test.each([
  ['more rows', 'ab', ['abc']],
  ['more rows twice', 'ab', ['abc', 'abcde']],
  ['fewer rows at last', 'ab', ['abcde', 'a']],
  ['no rows and then more', 'ab', ['', 'abc']],
])('a list still renders after React has discarded %s', async (_name, first, renders) => {
  await open(first)
  const { pause, goOn } = createPause()
  for (const rows of renders) {
    await act(async () => startTransition(() => show({ rows: [...rows], pause })))
  }
  const last = renders.at(-1)?.toUpperCase()
  expect(getShown()).toBe(first.toUpperCase())

  await act(async () => rerenderList())
  expect(getShown()).toBe(last)
  await act(async () => rerenderPage())
  expect(getShown()).toBe(first.toUpperCase())
  await act(async () => rerenderList())

  await act(async () => goOn())
  expect(getShown()).toBe(last)
})

test.each([false, true])(
  '`onEndReached` is called once the last rows are committed, with a re-render before that: %s',
  async isRerendered => {
    await open('ab')
    const { pause, goOn } = createPause()
    await act(async () => startTransition(() => show({ rows: [...'abc'], pause })))
    onEndReached.mockClear()
    const size = { width: 400, height: 900 }
    const nativeEvent = {
      contentOffset: { x: 0, y: 0 },
      contentSize: size,
      layoutMeasurement: size,
    }
    await act(async () => fireEvent(screen.UNSAFE_getByType(ScrollView), 'scroll', { nativeEvent }))
    if (isRerendered) await act(async () => rerenderList())
    expect(onEndReached).not.toHaveBeenCalled()

    await act(async () => goOn())
    expect(getShown()).toBe('ABC')
    expect(onEndReached).toHaveBeenCalledTimes(1)
  },
)

test('a row that reports its size after a refresh has removed it doesn’t end the app', async () => {
  await open('abc')
  let view = screen.getByText('C')
  while (!view.props.onLayout && view.parent) view = view.parent
  const { onLayout } = view.props
  await act(async () => show({ rows: ['a'] }))
  expect(getShown()).toBe('A')
  act(() => onLayout({ nativeEvent: { layout: { width: 400, height: 50 } } }))
})

test('the rows stay in their native parent when the list is scrolled from its top', async () => {
  await open('ab')
  let container = screen.getByText('A')
  // Only the rows' container has a fixed height.
  while (!container.props.style?.height && container.parent) container = container.parent
  // A plain container only exists on Android while the list has `maintainVisibleContentPosition`, which `FeedListView`
  // sets below the top. When the rows move, the screen reader loses its place and goes on at the top of the screen.
  expect(container.props.collapsable).toBe(false)
})
