import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, type Ref, useState } from 'react'
import { AppState, ScrollView } from 'react-native'
import { Pager, type PagerHandle } from '.'

const pages = Array.from({ length: 10 }, (_, index) => `video ${index}`)
const changes: number[] = []

function Videos({ ref }: { ref?: Ref<PagerHandle> }) {
  const [index, setIndex] = useState(5)
  return (
    <Pager
      ref={ref}
      pages={pages}
      keyExtractor={String}
      renderPage={() => null}
      index={index}
      onIndexChange={next => {
        changes.push(next)
        setIndex(next)
      }}
    />
  )
}

test('the current page stays in view when the phone is turned', () => {
  jest.useFakeTimers()
  render(<Videos />)
  let pageHeight = 350
  const resizeTo = (height: number) =>
    fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 350, height } } })
  resizeTo(pageHeight)
  act(() => void jest.runAllTimers())

  // Android executes `scrollTo` before it lays out the pages of the same frame, and never scrolls beyond their end.
  let offset = 5 * pageHeight
  jest
    .mocked(screen.UNSAFE_getByType(ScrollView).instance.scrollTo)
    .mockImplementation(({ y }: { y: number }) => {
      offset = Math.min(y, pages.length * pageHeight - 700)
    })
  const reportScroll = () =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { y: offset }, layoutMeasurement: { height: 700 } },
    })
  resizeTo(700)
  reportScroll()
  pageHeight = 700
  act(() => void jest.runAllTimers())
  reportScroll()
  expect(offset).toBe(5 * 700)
  expect(changes).toEqual([])
  jest.useRealTimers()
})

test('the current page returns to its place after the reader has left the app with a swipe', () => {
  jest.useFakeTimers()
  render(<Videos />)
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 350, height: 700 } } })
  act(() => void jest.runAllTimers())
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance
  jest.mocked(scrollTo).mockClear()

  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { y: 5 * 700 + 30 }, layoutMeasurement: { height: 700 } },
  })
  for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls)
    if (event === 'focus') act(() => listener('active'))
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 5 * 700, animated: false })
  jest.useRealTimers()
})

test('after a list in a page has moved the pager, it stops at the nearest page, but only when it rests', () => {
  jest.useFakeTimers()
  const pager = createRef<PagerHandle>()
  render(<Videos ref={pager} />)
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 350, height: 700 } } })
  act(() => void jest.runAllTimers())
  const scrollView = screen.UNSAFE_getByType(ScrollView)
  const { scrollTo } = scrollView.instance
  jest.mocked(scrollTo).mockClear()
  const moveTo = (y: number) =>
    fireEvent.scroll(scrollView, {
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 700 } },
    })

  moveTo(5 * 700 + 30)
  act(() => pager.current?.snap())
  act(() => void jest.advanceTimersByTime(100))
  moveTo(5 * 700 + 400)
  act(() => void jest.advanceTimersByTime(100))
  expect(scrollTo).not.toHaveBeenCalled()
  act(() => void jest.advanceTimersByTime(100))
  expect(scrollTo).toHaveBeenCalledWith({ y: 6 * 700, animated: true })
  jest.useRealTimers()
})
