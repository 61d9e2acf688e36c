import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useLayoutEffect } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import type { AnimatedConfig } from './animatedConfig'
import { HeaderBackgroundView } from './HeaderBackgroundView'
import { HeaderLeftView } from './HeaderLeftView'
import { HeaderRightView } from './HeaderRightView'
import { HeaderTitleView } from './HeaderTitleView'

type HeaderPiece = (props: { animatedConfig: AnimatedConfig }) => ReactNode

/**
 * Lets the header lie over a page's cover and turn solid between the offsets of `transition`. Without
 * one, as while the page has no cover, the header is the plain one. `title` must keep its identity.
 */
export function useCoverHeader(
  transition: readonly [start: number, end: number] | undefined,
  title: HeaderPiece = HeaderTitleView,
) {
  const navigation = useNavigation()
  const scrollY = useSharedValue(0)
  const [start, end] = transition ?? []
  useLayoutEffect(() => {
    if (start === undefined || end === undefined) return
    const animatedConfig = { value: scrollY, input: [start, end] }
    navigation.setOptions({
      headerLeft: (props: object) => HeaderLeftView({ ...props, animatedConfig }),
      headerRight: (props: object) => HeaderRightView({ ...props, animatedConfig }),
      headerTitle: (props: object) => title({ ...props, animatedConfig }),
      headerBackground: (props: object) =>
        HeaderBackgroundView({
          ...props,
          animatedConfig: { ...animatedConfig, output: [1, 0] },
          gradientType: 'dark',
        }),
    })
    // A page can lose its cover, as when its record is deleted while the reader refreshes it.
    return () => navigation.setOptions(plainHeader)
  }, [navigation, scrollY, start, end, title])

  return {
    scrollY,
    followScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollY.set(nativeEvent.contentOffset.y),
  }
}

const plainHeader = {
  headerLeft: HeaderLeftView,
  headerRight: HeaderRightView,
  headerTitle: HeaderTitleView,
  headerBackground: HeaderBackgroundView,
}
