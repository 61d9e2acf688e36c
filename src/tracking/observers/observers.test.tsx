import { act, fireEvent, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { FlatList, ScrollView, Text, type ViewabilityConfig } from 'react-native'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { FlatListViewObserver } from './FlatListViewObserver'
import { useInViewObserver, ViewportObserverContext } from './useInViewObserver'
import { completeViewabilityConfig } from './useObservedList'
import { ViewportObserver } from './ViewportObserver'

jest.mock('@/platform/device', () => ({ device: { systemName: 'android' } }))
jest.mock('@/platform/refresh', () => ({ RefreshControl: () => null }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const seen = (...indexes: number[]) => ({
  viewableItems: indexes.map(index => ({ index, isViewable: true })),
})

test('only the last of several quick reports is applied, to all rows from the first to the last visible one', () => {
  const observer = new ViewportObserver()
  const reported: Record<number, boolean[]> = { 2: [], 5: [], 7: [] }
  for (const [index, calls] of Object.entries(reported)) {
    observer.registerOnViewportListener(Number(index), isInView => calls.push(isInView))
  }
  observer.report(seen(2))
  jest.advanceTimersByTime(40)
  observer.report(seen(7, 3))
  jest.advanceTimersByTime(99)
  expect(reported).toEqual({ 2: [], 5: [], 7: [] })
  jest.advanceTimersByTime(1)
  expect(reported).toEqual({ 2: [false], 5: [true], 7: [true] })
  observer.report({ viewableItems: [{ index: 5, isViewable: false }] })
  jest.runAllTimers()
  expect(reported).toEqual({ 2: [false, false], 5: [true, false], 7: [true, false] })
})

function Row({ name, index }: { name: string; index: number }) {
  return <Text>{`${name} ${useInViewObserver({ index }).inView}`}</Text>
}

test('a recycled row gets the reports for its new index, and the next row those for its old one', () => {
  const observer = new ViewportObserver()
  const rows = (a: number, b: number) => (
    <ViewportObserverContext value={observer}>
      <Row name="a" index={a} />
      <Row name="b" index={b} />
    </ViewportObserverContext>
  )
  const screen = render(rows(5, 0))
  screen.rerender(rows(5, 5))
  screen.rerender(rows(9, 5))
  act(() => {
    observer.report(seen(5))
    jest.runAllTimers()
  })
  expect(screen.getByText('a false')).toBeTruthy()
  expect(screen.getByText('b true')).toBeTruthy()
})

test.each<[ViewabilityConfig, ViewabilityConfig]>([
  [{}, { minimumViewTime: 250, itemVisiblePercentThreshold: 25, waitForInteraction: false }],
  [
    { viewAreaCoveragePercentThreshold: 60, minimumViewTime: 0 },
    { minimumViewTime: 0, viewAreaCoveragePercentThreshold: 60, waitForInteraction: false },
  ],
])('adds the defaults to the viewability rules %j', (given, complete) => {
  expect(completeViewabilityConfig(given)).toEqual(complete)
})

test('the spinner shows for a pull, not for a refresh that the app started', () => {
  const onRefresh = jest.fn()
  const list = (refreshing: boolean) => (
    <FlatListViewObserver
      data={[]}
      renderItem={null}
      refreshing={refreshing}
      onRefresh={onRefresh}
    />
  )
  const screen = render(list(true))
  const control = () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props
  expect(control().refreshing).toBe(false)
  screen.rerender(list(false))
  act(() => control().onRefresh())
  expect(onRefresh).toHaveBeenCalledTimes(1)
  screen.rerender(list(true))
  expect(control().refreshing).toBe(true)
  screen.rerender(list(false))
  screen.rerender(list(true))
  expect(control().refreshing).toBe(false)
})

test('the spinner ends when the connection is lost, although the refresh is still pending', () => {
  const screen = render(
    <FlatListViewObserver data={[]} renderItem={null} refreshing onRefresh={() => {}} />,
  )
  const control = () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props
  act(() => control().onRefresh())
  expect(control().refreshing).toBe(true)
  act(() => ConnectionIndicatorHelper.setConnectionStatus(false))
  expect(control().refreshing).toBe(false)
  act(() => ConnectionIndicatorHelper.setConnectionStatus(true))
})

const onMount = jest.fn()

function Card({ name }: { name: string }) {
  useEffect(() => onMount(name), [name])
  return <Text>{name}</Text>
}

test('the cards of a horizontal list stay mounted when another one becomes the first', () => {
  const row = (...names: string[]) => (
    <FlatListViewObserver
      horizontal
      cardDistance={100}
      data={names}
      keyExtractor={name => name}
      renderItem={({ item }) => <Card name={item} />}
    />
  )
  const screen = render(row('a', 'b'))
  const list = screen.UNSAFE_getByType(ScrollView)
  const layout = { x: 0, y: 0, width: 400, height: 300 }
  fireEvent(list, 'layout', { nativeEvent: { layout } })
  fireEvent(list, 'contentSizeChange', 200, 300)
  act(() => jest.runAllTimers())
  expect(onMount.mock.calls).toEqual([['a'], ['b']])
  screen.rerender(row('b', 'a'))
  expect(onMount).toHaveBeenCalledTimes(2)
})
