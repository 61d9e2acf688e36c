import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, createRef, useImperativeHandle } from 'react'
import { Text } from 'react-native'
import { SnapScroll, type SnapScrollProps } from '@/platform/snapScroll'
import { findSlideAtOffset } from './findSlideAtOffset'
import { type CarouselHandle, HorizontalCarousel } from './HorizontalCarousel'
import { isInViewport } from './isInViewport'

jest.mock('@/platform/snapScroll', () => ({ SnapScroll: jest.fn() }))

let scroll: SnapScrollProps
const scrollTo = jest.fn()
jest.mocked(SnapScroll).mockImplementation(props => {
  scroll = props
  useImperativeHandle(props.ref, () => ({ scrollTo }))
  return <>{props.children}</>
})

test.each([
  [0, [322, 662, 1002], 0],
  [322, [322, 662, 1002], 1],
  [500, [322, 662, 1002], 2],
  [1200, [322, 662, 1002], 0],
  // Offsets on a phone whose window is 411.43 points wide.
  [411.05, [411, 822, 1234], 1],
  [411.9, [411, 822, 1234], 1],
  [0.4, [411, 822, 1234], 0],
])('a swipe that ends at %s of %j shows slide %i', (offset, offsets, slide) => {
  expect(findSlideAtOffset(offset, offsets)).toBe(slide)
})

const changes = jest.fn()
function renderCarousel(props: ComponentProps<typeof HorizontalCarousel> = {}) {
  changes.mockClear()
  scrollTo.mockClear()
  const ref = createRef<CarouselHandle>()
  render(
    <HorizontalCarousel ref={ref} fullWidth actionHandler={changes} {...props}>
      {props.children ?? [<Text key="a">A</Text>, <Text key="b">B</Text>, <Text key="c">C</Text>]}
    </HorizontalCarousel>,
  )
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 400 } } })
  return ref
}
const reportedChanges = () =>
  changes.mock.calls.map(([{ event, currentIndex }]) => `${event} ${currentIndex}`)

test('`actionHandler` is called once for each change of the slide, with its cause', () => {
  const ref = renderCarousel()
  expect(screen.queryByLabelText('Sebelumnya')).toBeNull()
  fireEvent.press(screen.getByLabelText('Berikutnya'))
  expect(scrollTo).toHaveBeenLastCalledWith(400, { animated: true })
  act(() => scroll.onScrollEnd?.(400))
  act(() => scroll.onScrollEnd?.(800))
  expect(screen.queryByLabelText('Berikutnya')).toBeNull()
  fireEvent.press(screen.getByLabelText('Sebelumnya'))
  act(() => ref.current?.onDotClick(1))
  act(() => ref.current?.onDotClick(0))
  expect(reportedChanges()).toEqual([
    'CLICK_NEXT_BUTTON 1',
    'ON_SWIPE 2',
    'CLICK_PREV_BUTTON 1',
    'ON_DOT_CLICK 0',
  ])
})

test('a timer changes the slides only with `autoplay`, and a swipe restarts the timer', () => {
  jest.useFakeTimers()
  const advanceTime = (time: number) => act(() => jest.advanceTimersByTime(time))
  renderCarousel()
  advanceTime(60_000)
  expect(reportedChanges()).toEqual([])
  screen.unmount()

  renderCarousel({ autoplay: true, autoplayOption: { autoplayInterval: 1000 } })
  advanceTime(900)
  act(() => scroll.onScrollEnd?.(0))
  advanceTime(900)
  expect(reportedChanges()).toEqual(['ON_SWIPE 0'])
  advanceTime(100)
  advanceTime(1000)
  advanceTime(1000)
  expect(reportedChanges().slice(1)).toEqual(['AUTO_NEXT 1', 'AUTO_NEXT 2', 'AUTO_NEXT 0'])
  jest.useRealTimers()
})

const window = { width: 400, height: 800 }
const rectangleAt = (top: number, right = 400) => ({ top, bottom: top + 200, height: 200, right })

test.each([
  ['completely visible', rectangleAt(100), 1, true],
  ['half below the edge', rectangleAt(700), 0.5, true],
  ['half below the edge', rectangleAt(700), 0.6, false],
  ['half above the edge', rectangleAt(-100), 0.5, true],
  ['to the side', rectangleAt(100, 401), 0.5, false],
  ['not yet measured', { top: 0, bottom: 0, height: 0, right: 0 }, 0.5, false],
  ['almost completely visible', rectangleAt(-1), 2, false],
])(
  'whether a view that is %s counts as visible: %j, threshold %s',
  (_, position, threshold, isVisible) => {
    expect(isInViewport(position, threshold, window)).toBe(isVisible)
  },
)
