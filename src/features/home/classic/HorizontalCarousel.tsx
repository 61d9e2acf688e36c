import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useReducer,
  useRef,
  useState,
} from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { SnapScroll, type SnapScrollHandle } from '@/platform/snapScroll'
import { useAfterLayout } from '@/platform/useAfterLayout'
import { Button, PageDots, snapPoints, View } from '@/uikit'
import { findSlideAtOffset } from './findSlideAtOffset'

/** What made the carousel change to another slide. */
export const Event = {
  ON_SWIPE: 'ON_SWIPE',
  AUTO_NEXT: 'AUTO_NEXT',
  ON_DOT_CLICK: 'ON_DOT_CLICK',
  CLICK_NEXT_BUTTON: 'CLICK_NEXT_BUTTON',
  CLICK_PREV_BUTTON: 'CLICK_PREV_BUTTON',
} as const

type EventName = (typeof Event)[keyof typeof Event]

export interface CarouselHandle {
  /** Shows the slide at `index`, with the same event as a press on its dot. */
  onDotClick: (index: number) => void
}

interface Props {
  ref?: Ref<CarouselHandle>
  /** One child for each slide. */
  children?: ReactNode
  /** Makes each slide as wide as the carousel. By default the edge of the next slide is visible. */
  fullWidth?: boolean
  containerPadding?: number
  /** The first and the last slide are wider than the others by this number of points. */
  itemEdgePadding?: number
  autoplay?: boolean
  /** Changes after the component has mounted have no effect. */
  autoplayOption?: { autoplayInterval?: number }
  showControl?: boolean
  hideDotIndicator?: boolean
  actionHandler?: (change: { event: EventName; currentIndex: number }) => void
  qaTag?: string
}

/** Slides that are swiped one at a time. With `autoplay` a timer also shows the next slide. */
export function HorizontalCarousel(props: Props) {
  const { ref, fullWidth = false, containerPadding = 12, itemEdgePadding = 0, autoplay } = props
  const { showControl = true, hideDotIndicator, actionHandler } = props
  const scrollView = useRef<SnapScrollHandle>(null)
  /** The slide that `scrollToSlide` scrolls to, so that `handleScrollEnd` doesn't report that scroll as a swipe. */
  const jumpTarget = useRef<number>(undefined)
  const [width, setWidth] = useState(0)
  const [current, setCurrent] = useState(0)
  const [interval] = useState(props.autoplayOption?.autoplayInterval || 5000)
  const [timerKey, restartTimer] = useReducer((count: number) => count + 1, 0)
  const slides = Children.toArray(props.children)
  const last = slides.length - 1
  const { slotWidth, offsets } = snapPoints({
    width,
    count: slides.length,
    isFullWidth: fullWidth,
    containerPadding,
    itemEdgePadding,
  })

  const offsetOf = (index: number) => (index === 0 ? 0 : offsets[index - 1])
  useAfterLayout(width, () => scrollView.current?.scrollTo(offsetOf(current), { animated: false }))

  const scrollToSlide = (index: number, event: EventName) => {
    if (!scrollView.current || index === current) return
    jumpTarget.current = index
    scrollView.current.scrollTo(offsetOf(index), { animated: true })
    actionHandler?.({ event, currentIndex: index })
    setCurrent(index)
  }
  const changeSlide = (index: number, event: EventName) => {
    scrollToSlide(index, event)
    restartTimer()
  }
  const handleScrollEnd = (offset: number) => {
    const index = findSlideAtOffset(offset, offsets)
    const isJump = index === jumpTarget.current
    jumpTarget.current = undefined
    if (isJump) return
    actionHandler?.({ event: Event.ON_SWIPE, currentIndex: index })
    setCurrent(index)
    restartTimer()
  }

  const showNextSlide = useEffectEvent(() =>
    scrollToSlide(current >= last ? 0 : current + 1, Event.AUTO_NEXT),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the slide restarts the timer
  useEffect(() => {
    if (!autoplay) return
    const timer = setInterval(() => showNextSlide(), interval)
    return () => clearInterval(timer)
  }, [autoplay, interval, current, slides.length, timerKey])

  useImperativeHandle(ref, () => ({ onDotClick: index => changeSlide(index, Event.ON_DOT_CLICK) }))

  return (
    <NativeView onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <>
          {showControl && (
            <NativeView
              pointerEvents="box-none"
              style={[
                styles.controls,
                { justifyContent: current === 0 ? 'flex-end' : 'space-between' },
              ]}
            >
              {current > 0 && (
                <Control
                  icon="chevron-back"
                  label="Sebelumnya"
                  onClick={() => changeSlide(current - 1, Event.CLICK_PREV_BUTTON)}
                />
              )}
              {current < last && (
                <Control
                  icon="chevron-next"
                  label="Berikutnya"
                  onClick={() => changeSlide(current + 1, Event.CLICK_NEXT_BUTTON)}
                />
              )}
            </NativeView>
          )}
          <NativeView accessibilityLabel={props.qaTag ?? 'horizontal-scroll-view-container'}>
            <SnapScroll
              ref={scrollView}
              snapOffsets={offsets}
              onScrollEnd={handleScrollEnd}
              contentContainerStyle={styles.slides}
            >
              {slides.map((slide, index) => {
                const isEdge = index === 0 || index === last
                const slideWidth = slotWidth + (isEdge ? itemEdgePadding : 0)
                return (
                  // biome-ignore lint/suspicious/noArrayIndexKey: slides have no id
                  <NativeView key={index} style={{ width: slideWidth, paddingRight: 1 }}>
                    {slide}
                  </NativeView>
                )
              })}
            </SnapScroll>
          </NativeView>
          {!hideDotIndicator && (
            <View marginTop={11}>
              <PageDots
                count={slides.length}
                current={current}
                onPress={index => changeSlide(index, Event.ON_DOT_CLICK)}
              />
            </View>
          )}
        </>
      )}
    </NativeView>
  )
}

const Control = ({
  icon,
  label,
  onClick,
}: {
  icon: string
  label: string
  onClick: () => void
}) => (
  <Button
    size="small"
    variant="primary"
    icon={icon}
    iconColor="white"
    accessibilityLabel={label}
    style={styles.control}
    onClick={onClick}
  />
)

const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    top: '20%',
    width: '100%',
    zIndex: 2,
    flexDirection: 'row',
    paddingHorizontal: 4,
  },
  control: { boxShadow: '0 6px 10px rgba(0, 0, 0, 0.2)' },
  slides: { flexGrow: 1, justifyContent: 'center' },
})
