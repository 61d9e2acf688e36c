import {
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useWindowSize } from '@/platform/window'
import { Thumbnail, useBottomSheetContext, useUikit } from '@/uikit2'
import { SearchModalContent } from '../sheet/SearchModalContent'
import { BUTTON_SIZE, getInitialPosition, getReleasedPosition } from './buttonPosition'
import { useSearchFloatingContext } from './SearchFloatingContext'
import type { FloatingSearchBarHandle, Position, SearchFloatingButtonHandle } from './types'

interface Props {
  ref?: Ref<SearchFloatingButtonHandle>
  initialPosition?: Position
  /** 0 until it is known. */
  pageWidth: number
  searchBarRef: RefObject<FloatingSearchBarHandle | null>
}

/** The button that opens the search sheet. The reader can drag it away from content that it covers. */
export function SearchFloatingButton(props: Props) {
  const { ref, initialPosition, pageWidth, searchBarRef } = props
  const search = useSearchFloatingContext()
  const { bottomSheetRef } = useBottomSheetContext()
  const { getUrl } = useUikit()
  const [isShown, setShow] = useState(true)
  const [isFaded, setFaded] = useState(false)
  const opacity = useSharedValue(0)
  const { drag, position, hasMoved } = useDrag(initialPosition, pageWidth, () => {
    opacity.set(withTiming(1, { duration: 100 }))
  })

  const reportHidden = () => search.updateVisibilityState('hidden')
  const show = () => {
    if (searchBarRef.current?.visible) return
    setShow(true)
    setFaded(false)
    opacity.set(
      withTiming(1, { duration: 250 }, isFinished => {
        if (isFinished) scheduleOnRN(reportHidden)
      }),
    )
  }
  const hide = () => {
    setFaded(true)
    opacity.set(withTiming(0, { duration: 250 }))
  }

  const openSheet = () => {
    let isSearching = false
    search.updateVisibilityState('bottomSheet')
    hide()
    bottomSheetRef?.current?.present({
      Component: SearchModalContent,
      props: {
        host: search.host,
        onSearchBarRequest() {
          isSearching = true
          bottomSheetRef.current?.dismiss()
        },
      },
      options: {
        mode: 'dynamic',
        // The search bar appears with a delay: while the sheet is still mounted, the bar can't open the keyboard.
        onDismiss: () => (isSearching ? setTimeout(search.showSearchBar, 100) : show()),
      },
    })
  }

  useImperativeHandle(ref, () => ({ show, hide, setShow }))
  useEffect(() => {
    search.setOnBottomSheetRequest(openSheet)
    return () => search.setOnBottomSheetRequest(null)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the button mounts
  useEffect(() => {
    const timer = setTimeout(show, 50)
    return () => clearTimeout(timer)
  }, [])

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      { translateX: position.x.get() },
      { translateY: position.y.get() },
      { scale: 0.9 + 0.1 * opacity.get() },
    ],
  }))
  if (!isShown) return null
  return (
    <GestureDetector gesture={drag} touchAction="none">
      <Animated.View pointerEvents={isFaded ? 'none' : 'auto'} style={[styles.button, style]}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel="Cari"
          // In a browser the end of a drag is also a press.
          onPress={() => {
            if (!hasMoved.current) openSheet()
          }}
        >
          <Thumbnail
            src={getUrl('assets/logos/va-logo.webp')}
            width={BUTTON_SIZE}
            aspectRatio={[1, 1]}
          />
        </TouchableOpacity>
      </Animated.View>
    </GestureDetector>
  )
}

/** Lets the button be dragged. When it is released, it moves to the nearer side. */
function useDrag(initialPosition: Position | undefined, pageWidth: number, onStart: () => void) {
  const { updatePosition } = useSearchFloatingContext()
  const screen = useWindowSize()
  // In landscape the screen can include navigation buttons at the side, which aren't part of the page.
  const area = { width: pageWidth || screen.width, height: screen.height }
  const insets = useSafeAreaInsets()
  const dragged = useRef(initialPosition)
  const place = (position: Position | undefined) =>
    position ? getReleasedPosition(position, area, insets) : getInitialPosition(area)
  const initial = place(initialPosition)
  const x = useSharedValue(initial.x)
  const y = useSharedValue(initial.y)
  // When the phone is turned, the old position can be outside the screen.
  const returnToScreen = useEffectEvent(() => {
    const position = place(dragged.current)
    x.set(position.x)
    y.set(position.y)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the space for the button changes
  useEffect(() => returnToScreen(), [area.width, area.height, insets.top, insets.bottom])
  const start = useRef(initial)
  const hasMoved = useRef(false)

  const drag = Gesture.Pan()
    .runOnJS(true)
    .onStart(() => {
      start.current = { x: x.get(), y: y.get() }
      hasMoved.current = true
      onStart()
    })
    .onUpdate(({ translationX, translationY }) => {
      x.set(start.current.x + translationX)
      y.set(start.current.y + translationY)
    })
    .onEnd(() => {
      const target = getReleasedPosition({ x: x.get(), y: y.get() }, area, insets)
      x.set(withTiming(target.x, { duration: 250, easing: Easing.out(Easing.quad) }))
      if (target.y !== y.get()) y.set(withSpring(target.y))
      dragged.current = target
      updatePosition(target)
      setTimeout(() => {
        hasMoved.current = false
      }, 50)
    })
  return { drag, position: { x, y }, hasMoved }
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.25)',
  },
})
