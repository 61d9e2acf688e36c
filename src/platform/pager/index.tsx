import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  View,
} from 'react-native'
import { useAfterLayout } from '../useAfterLayout'
import type { WindowSize } from '../window'
import { pageStyle, verticalPagerProps } from './paging'
import type { PagerProps } from './types'
import { useReturnToPage } from './useReturnToPage'

export * from './types'

/** The pager has arrived at a page when its scroll position is at most this far away. A fraction of the page's size. */
const TOLERANCE = 0.02

/** In milliseconds. `snap` waits until the pager hasn't moved for this time, because a quick drag turns the page. */
const REST_TIME = 150

/** Shows one page at a time, and fills its parent. */
export function Pager<Page>(props: PagerProps<Page>) {
  const [frame, setFrame] = useState<WindowSize>()
  return (
    <View
      style={fill}
      onLayout={({ nativeEvent: { layout } }) => {
        // In a browser a screen that is covered by another has no size, so the pager keeps its last one.
        if (layout.height > 0) setFrame({ width: layout.width, height: layout.height })
      }}
    >
      {frame && <Pages {...props} frame={frame} />}
    </View>
  )
}

function Pages<Page>({ frame, ref, ...props }: PagerProps<Page> & { frame: WindowSize }) {
  const {
    pages,
    keyExtractor,
    renderPage,
    index,
    onIndexChange,
    horizontal = false,
    testID,
  } = props
  const size = horizontal ? frame.width : frame.height
  const axis = horizontal ? 'x' : 'y'
  const scrollView = useRef<ScrollView>(null)
  /** Undefined while the scroll position is between two pages. */
  const settledIndex = useRef<number | undefined>(index)
  const [visibleIndex, setVisibleIndex] = useState(index)
  const snapTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [start] = useState({ x: 0, y: 0, [axis]: index * size })
  const [ownOffset] = useState(() => new Animated.Value(0))
  const offset = props.offset ?? ownOffset

  const scrollToIndex = useEffectEvent((animated: boolean) => {
    scrollView.current?.scrollTo({ [axis]: index * size, animated })
    if (!animated) offset.setValue(index * size)
  })
  // Until the pages have their new size, the scroll position can be that of another page.
  const [scrolledFrame, setScrolledFrame] = useState(frame)
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new layout moves the pages
  useLayoutEffect(() => scrollToIndex(false), [frame])
  useAfterLayout(frame, () => {
    scrollToIndex(false)
    setScrolledFrame(frame)
  })
  useLayoutEffect(() => {
    const from = settledIndex.current
    // Animated only to a neighbouring page. Otherwise the pager would scroll through the pages between, and call
    // `onIndexChange` for them.
    if (from !== index) scrollToIndex(from !== undefined && Math.abs(from - index) === 1)
  }, [index])
  useReturnToPage(() => scrollToIndex(false))

  const snapTo = (pageIndex: number) => {
    clearTimeout(snapTimer.current)
    snapTimer.current = setTimeout(() => {
      snapTimer.current = undefined
      scrollView.current?.scrollTo({ [axis]: pageIndex * size, animated: true })
    }, REST_TIME)
  }
  useImperativeHandle(ref, () => ({ snap: () => snapTo(visibleIndex) }))
  useEffect(() => () => clearTimeout(snapTimer.current), [])

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset } = nativeEvent
    // Ignores scroll events that are caused by a change of size, not by the reader.
    const hasNewSize = Math.abs(layoutMeasurement[horizontal ? 'width' : 'height'] - size) > 1
    if (hasNewSize || scrolledFrame !== frame) return
    const position = contentOffset[axis] / size
    const nearest = Math.min(Math.max(0, Math.round(position)), pages.length - 1)
    const arrivedAt = Math.abs(position - nearest) <= TOLERANCE ? nearest : undefined
    const hasArrived = arrivedAt !== undefined && arrivedAt !== settledIndex.current
    settledIndex.current = arrivedAt
    setVisibleIndex(nearest)
    if (snapTimer.current) snapTo(nearest)
    if (hasArrived && arrivedAt !== index) onIndexChange(arrivedAt)
  }

  const isRendered = (pageIndex: number) =>
    Math.abs(pageIndex - visibleIndex) <= 1 || Math.abs(pageIndex - index) <= 1
  return (
    <Animated.ScrollView
      {...(!horizontal && verticalPagerProps)}
      ref={scrollView}
      testID={testID}
      style={fill}
      horizontal={horizontal}
      pagingEnabled
      directionalLockEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={start}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { [axis]: offset } } }], {
        useNativeDriver: true,
        listener: handleScroll,
      })}
    >
      {pages.map((page, pageIndex) => (
        <View key={keyExtractor(page)} style={[frame, pageStyle]}>
          {isRendered(pageIndex) && renderPage(page, pageIndex, size)}
        </View>
      ))}
    </Animated.ScrollView>
  )
}

const fill = { flex: 1 }
