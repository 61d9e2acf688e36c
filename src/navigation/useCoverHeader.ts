import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useLayoutEffect } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useWindowSize } from '@/platform/window'
import type { AnimatedConfig } from './animatedConfig'
import {
  type Cover,
  calculateHeaderTransitionFromCoverImage,
} from './calculateHeaderTransitionFromCoverImage'
import { HeaderBackgroundView } from './HeaderBackgroundView'
import { HeaderLeftView } from './HeaderLeftView'
import { HeaderRightView } from './HeaderRightView'
import { HeaderTitleView } from './HeaderTitleView'

type HeaderPiece = (props: { animatedConfig: AnimatedConfig }) => ReactNode

/**
 * Makes the header transparent on top of a page's cover. It fades to solid between the two scroll offsets of the
 * returned `transition`. Without `cover`, for example while the page has none yet, the header is the normal one. `title`
 * must be a stable reference.
 */
export function useCoverHeader(cover: Cover | undefined, title: HeaderPiece = HeaderTitleView) {
  const navigation = useNavigation()
  const scrollY = useSharedValue(0)
  // When the phone is turned, the cover gets another height.
  const screen = useWindowSize()
  const transition = cover && calculateHeaderTransitionFromCoverImage({ ...cover, screen })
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
    // A page can lose its cover, for example if its record has been deleted and the reader refreshes the page.
    return () => navigation.setOptions(plainHeader)
  }, [navigation, scrollY, start, end, title])

  return {
    scrollY,
    transition,
    updateHeaderOnScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollY.set(nativeEvent.contentOffset.y),
  }
}

const plainHeader = {
  headerLeft: HeaderLeftView,
  headerRight: HeaderRightView,
  headerTitle: HeaderTitleView,
  headerBackground: HeaderBackgroundView,
}
