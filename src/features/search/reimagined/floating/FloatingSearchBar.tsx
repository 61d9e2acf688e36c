import { useNavigation } from '@react-navigation/native'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, type TextInput, type ViewStyle } from 'react-native'
import Animated, {
  type AnimatedStyle,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { appState } from '@/platform/appState'
import { backButton } from '@/platform/backButton'
import { device } from '@/platform/device'
import { KeyboardAvoidingPage, onKeyboardClose, openKeyboard } from '@/platform/keyboard'
import { BlackPortal } from '@/uikit2'
import { CustomBackdrop } from './CustomBackdrop'
import { SearchField } from './SearchField'
import { SearchSuggestion } from './SearchSuggestion'
import type { FloatingSearchBarHandle } from './types'

interface Props {
  ref?: Ref<FloatingSearchBarHandle>
  /** Opens the keyboard when the bar appears. */
  autoFocus?: boolean
  initialVisibility?: boolean
  initialText?: string
  /** Renders the bar in a portal, as an overlay on the whole screen. */
  usePortal?: boolean
  /** Moves the bar. A view around it must not move, see `KeyboardAvoidingPage`. */
  style?: AnimatedStyle<ViewStyle>
  /** Called when the bar has lost the focus, after its text has been cleared. */
  onBlur?: () => void
  /** Also called with an empty keyword, which opens no results. */
  onSearch?: (keyword: string) => void
}

/** The search field with its suggestions. A search opens the page with the results. */
export function FloatingSearchBar({ usePortal: isInPortal = false, ...bar }: Props) {
  // The state must be inside the portal. If the field's `value` came through the portal, it would be updated too late,
  // and typed letters would be lost.
  if (!isInPortal) return <SearchBar {...bar} />
  return (
    <BlackPortal name="search-floating">
      <SearchBar {...bar} hasFade />
    </BlackPortal>
  )
}

function SearchBar({
  ref,
  autoFocus = true,
  initialVisibility = false,
  initialText = '',
  hasFade = false,
  style,
  onBlur,
  onSearch,
}: Omit<Props, 'usePortal'> & { hasFade?: boolean }) {
  const navigation = useNavigation()
  const bottomOffset = useSafeAreaInsets().bottom || 32
  const input = useRef<TextInput>(null)
  const [isShown, setShow] = useState(initialVisibility)
  const [text, setText] = useState(initialText)
  const [isFocused, setIsFocused] = useState(false)
  const [hasBackdrop, setHasBackdrop] = useState(false)

  useImperativeHandle(ref, () => ({ visible: isShown, setKeyword: setText, setShow }))

  const reset = useEffectEvent(() => {
    setText('')
    setHasBackdrop(false)
    onBlur?.()
  })
  useEffect(() => {
    if (isFocused || !hasBackdrop) return
    const timer = setTimeout(reset, 200)
    return () => clearTimeout(timer)
  }, [isFocused, hasBackdrop])
  useBlurWithKeyboard(input, isFocused)
  useKeyboardAfterSheet(input)

  const fade = useFade(isShown || !hasFade)
  const close = () => input.current?.blur()
  // The first press of the back button only closes the keyboard. A quick second one must not leave the page.
  useEffect(() => {
    if (!hasBackdrop) return
    return backButton.onPress(() => {
      input.current?.blur()
      return true
    })
  }, [hasBackdrop])
  const search = (typed: string) => {
    const keyword = typed.trim()
    close()
    if (keyword) navigation.navigate('SearchResult', { keyword })
    onSearch?.(keyword)
  }

  return (
    <>
      <CustomBackdrop focused={isFocused} visible={hasBackdrop} onPress={close} />
      {isShown && (
        <KeyboardAvoidingPage style={styles.screen}>
          <Animated.View
            pointerEvents="box-none"
            style={[
              styles.bar,
              fade,
              style,
              { marginBottom: isFocused ? getKeyboardGap(bottomOffset) : 20 + bottomOffset },
            ]}
          >
            <SearchSuggestion
              visible={isFocused && text.length >= 2}
              value={text}
              onSelect={search}
            />
            <SearchField
              ref={input}
              autoFocus={autoFocus}
              value={text}
              onChangeText={setText}
              // The last letter and the keyboard's key can arrive together, before React has rendered `text`.
              onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
              onFocus={() => {
                setIsFocused(true)
                setHasBackdrop(true)
              }}
              onBlur={() => setIsFocused(false)}
            />
          </Animated.View>
        </KeyboardAvoidingPage>
      )}
    </>
  )
}

const getKeyboardGap = (bottomOffset: number) => (device.systemName === 'ios' ? 8 : bottomOffset)

/** Animates only the opacity. A field whose view is still moving into place can't get the focus. */
function useFade(isShown: boolean) {
  const opacity = useSharedValue(isShown ? 1 : 0)
  useEffect(() => {
    opacity.set(withTiming(isShown ? 1 : 0, { duration: 200 }))
  }, [opacity, isShown])
  return useAnimatedStyle(() => ({ opacity: opacity.get() }))
}

/** When the reader closes the keyboard, the field loses the focus. After Android's back button it would keep it. */
function useBlurWithKeyboard(input: { current: TextInput | null }, isFocused: boolean) {
  useEffect(() => {
    if (!isFocused) return
    return onKeyboardClose(() => input.current?.blur())
  }, [input, isFocused])
}

/**
 * On a slow phone the bar appears before the system has removed the window of the search sheet, and Android opens no
 * keyboard for a window behind another. So the keyboard opens when the app's window has the focus again.
 */
function useKeyboardAfterSheet(input: { current: TextInput | null }) {
  useEffect(() => appState.onFocus(() => input.current?.isFocused() && openKeyboard()), [input])
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  bar: { height: 60, marginHorizontal: 20 },
})
