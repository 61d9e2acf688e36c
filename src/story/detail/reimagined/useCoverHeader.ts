import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { calculateHeaderTransitionFromCoverImage } from '@/navigation/calculateHeaderTransitionFromCoverImage'
import { HeaderBackgroundView } from '@/navigation/HeaderBackgroundView'
import { HeaderLeftView } from '@/navigation/HeaderLeftView'
import { HeaderRightView } from '@/navigation/HeaderRightView'
import { HeaderTitleView } from '@/navigation/HeaderTitleView'
import type { TopCoverMediaConfig } from './findTopCoverMedia'
import { StoryPageTitleHeaderView_ } from './StoryPageTitleHeaderView_'
import type { StoryView } from './useComposeStoryViewContext'

/** The header turns solid while the reader scrolls past the lower part of the cover. */
const getTransition = (cover: TopCoverMediaConfig['type']) =>
  calculateHeaderTransitionFromCoverImage({
    coverAspectRatio: coverRatios[cover],
    transition: { startPosition: 70, endPosition: 80 },
  })

const coverRatios = { IMAGE: [5, 7], GALLERY: [1, 1], VIDEO: [16, 9] } as const

const plainHeader = {
  headerLeft: HeaderLeftView,
  headerRight: HeaderRightView,
  headerTitle: HeaderTitleView,
  headerBackground: HeaderBackgroundView,
}

/** Lets the header lie over a story's cover, and gives the listener that tells it of each scroll. */
export function useCoverHeader({
  story,
  topCoverMedia,
  isLorvantaPlus,
}: Pick<StoryView, 'story' | 'topCoverMedia' | 'isLorvantaPlus'>) {
  const navigation = useNavigation()
  const offset = useSharedValue(0)
  const author = story?.publisher ?? story?.author
  const cover = topCoverMedia?.type
  useLayoutEffect(() => {
    if (!cover) return
    const animatedConfig = { value: offset, input: getTransition(cover) }
    navigation.setOptions({
      headerLeft: (props: object) => HeaderLeftView({ ...props, animatedConfig }),
      headerRight: (props: object) => HeaderRightView({ ...props, animatedConfig }),
      headerTitle: (props: object) =>
        StoryPageTitleHeaderView_({ ...props, isLorvantaPlus, author, animatedConfig }),
      headerBackground: (props: object) =>
        HeaderBackgroundView({
          ...props,
          animatedConfig: { ...animatedConfig, output: [1, 0] },
          gradientType: 'dark',
        }),
    })
    // A story can lose its cover, as when it is deleted while the reader refreshes it.
    return () => navigation.setOptions(plainHeader)
  }, [navigation, offset, cover, isLorvantaPlus, author])
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    offset.set(nativeEvent.contentOffset.y)
}
