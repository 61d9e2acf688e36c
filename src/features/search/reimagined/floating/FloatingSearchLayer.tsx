import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useWidth } from '@/platform/useWidth'
import { FloatingSearchBar } from './FloatingSearchBar'
import { SearchFloatingButton } from './SearchFloatingButton'
import { SearchFloatingProvider } from './SearchFloatingContext'
import type { FloatingSearchBarHandle, FloatingSearchLayerProps } from './types'

/** The button, its sheet and the search bar. Only mounted while the screen is focused. */
export default function FloatingSearchLayer({
  host,
  button,
  saved,
  restoreOnFocus,
}: FloatingSearchLayerProps) {
  const bar = useRef<FloatingSearchBarHandle>(null)
  const openSheet = useRef<(() => void) | null>(null)
  const isMounted = useRef(false)
  const [width, measuredView] = useWidth()

  useEffect(() => {
    isMounted.current = true
    const wasOpen = restoreOnFocus && saved.current.state === 'bottomSheet'
    const timer = wasOpen ? setTimeout(() => openSheet.current?.(), 200) : undefined
    return () => {
      isMounted.current = false
      clearTimeout(timer)
    }
  }, [saved, restoreOnFocus])

  return (
    <View {...measuredView} style={styles.layer}>
      <SearchFloatingProvider
        value={{
          host,
          showSearchBar() {
            button.current?.setShow(false)
            bar.current?.setKeyword('')
            bar.current?.setShow(true)
          },
          setOnBottomSheetRequest(open) {
            openSheet.current = open
          },
          updatePosition(position) {
            saved.current.position = position
          },
          // If the sheet closes because the reader leaves the screen, this layer has unmounted before the timeout. Then
          // the saved state doesn't change, and the sheet opens again when they return.
          updateVisibilityState(state) {
            setTimeout(() => {
              if (isMounted.current) saved.current.state = state
            })
          },
        }}
      >
        <SearchFloatingButton
          ref={button}
          searchBarRef={bar}
          initialPosition={saved.current.position}
          pageWidth={width}
        />
        <FloatingSearchBar
          ref={bar}
          usePortal
          onBlur={() => {
            bar.current?.setShow(false)
            button.current?.setShow(true)
            openSheet.current?.()
          }}
          onSearch={() => {
            saved.current.state = 'bottomSheet'
          }}
        />
      </SearchFloatingProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  // Above the page, but below the emoji picker.
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'box-none' },
})
