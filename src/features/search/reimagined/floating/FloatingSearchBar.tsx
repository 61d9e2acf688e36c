import { useNavigation } from '@react-navigation/native'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, StyleSheet, type TextInput } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { device } from '@/platform/device'
import { KeyboardRoom } from '@/platform/keyboard'
import { BlackPortal } from '@/uikit2'
import { CustomBackdrop } from './CustomBackdrop'
import { SearchField } from './SearchField'
import { SearchSuggestion } from './SearchSuggestion'
import type { FloatingSearchBarHandle } from './types'

interface Props {
  ref?: Ref<FloatingSearchBarHandle>
  /** Opens the keyboard as soon as the bar is shown. */
  autoFocus?: boolean
  initialVisibility?: boolean
  /** Draws the bar over the whole screen instead of in place. */
  usePortal?: boolean
  /** The reader has left the bar, which is empty again. */
  onBlur?: () => void
  /** Also told of an empty keyword, which finds nothing. */
  onSearch?: (keyword: string) => void
}

/** Where the reader types what to search for; it opens the results. */
export function FloatingSearchBar({ usePortal: isInPortal = false, ...bar }: Props) {
  // The state goes along: a field whose text came back through the portal would lose letters.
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
  hasFade = false,
  onBlur,
  onSearch,
}: Omit<Props, 'usePortal'> & { hasFade?: boolean }) {
  const navigation = useNavigation()
  const bottomOffset = useSafeAreaInsets().bottom || 32
  const input = useRef<TextInput>(null)
  const [isShown, setShow] = useState(initialVisibility)
  const [text, setText] = useState('')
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
  useLeavingWithKeyboard(input, isFocused)

  const fade = useFade(isShown || !hasFade)
  const close = () => input.current?.blur()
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
        <KeyboardRoom enabled={isFocused} style={styles.screen}>
          <Animated.View
            pointerEvents="box-none"
            style={[
              styles.bar,
              fade,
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
              onSubmitEditing={() => search(text)}
              onFocus={() => {
                setIsFocused(true)
                setHasBackdrop(true)
              }}
              onBlur={() => setIsFocused(false)}
            />
          </Animated.View>
        </KeyboardRoom>
      )}
    </>
  )
}

const getKeyboardGap = (bottomOffset: number) => (device.systemName === 'ios' ? 8 : bottomOffset)

/** By style alone: a field in a view that is animated into its place can't take the focus yet. */
function useFade(isShown: boolean) {
  const opacity = useSharedValue(isShown ? 1 : 0)
  useEffect(() => {
    opacity.set(withTiming(isShown ? 1 : 0, { duration: 200 }))
  }, [opacity, isShown])
  return useAnimatedStyle(() => ({ opacity: opacity.get() }))
}

/** Android's back button closes the keyboard but leaves the field focused. */
function useLeavingWithKeyboard(input: { current: TextInput | null }, isFocused: boolean) {
  useEffect(() => {
    if (!isFocused) return
    const subscription = Keyboard.addListener('keyboardDidHide', () => input.current?.blur())
    return () => subscription.remove()
  }, [input, isFocused])
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  bar: { height: 60, marginHorizontal: 20 },
})
