import { useNavigation } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { calculateHeaderTransitionFromCoverImage } from '@/navigation/calculateHeaderTransitionFromCoverImage'
import { HeaderBackgroundView } from '@/navigation/HeaderBackgroundView'
import { HeaderLeftView } from '@/navigation/HeaderLeftView'
import { ProfileHeaderRightView } from './ProfileHeaderRightView'
import { ProfileHeaderTitleView } from './ProfileHeaderTitleView'

const input = calculateHeaderTransitionFromCoverImage({
  coverAspectRatio: [4, 3],
  transition: { startPosition: 70, endPosition: 80 },
})

/**
 * Makes the navigation header transparent over the cover. The page must update the returned value with its scroll
 * offset.
 */
export function useProfileCoverHeader(hasCover: boolean) {
  const navigation = useNavigation()
  const scroll = useSharedValue(0)
  useEffect(() => scroll.set(hasCover ? 0 : input[1]), [hasCover, scroll])
  useLayoutEffect(() => {
    const animatedConfig = { value: scroll, input }
    navigation.setOptions({
      headerLeft: (props: object) => HeaderLeftView({ ...props, animatedConfig }),
      headerTitle: () => <ProfileHeaderTitleView animatedConfig={animatedConfig} />,
      headerRight: () => <ProfileHeaderRightView />,
      headerBackground: (props: object) =>
        HeaderBackgroundView({
          ...props,
          animatedConfig: { ...animatedConfig, output: [1, 0] },
          gradientType: 'dark',
        }),
    })
  }, [navigation, scroll])
  return scroll
}
