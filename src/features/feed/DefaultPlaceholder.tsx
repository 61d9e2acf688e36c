import type { ReactElement } from 'react'
import { FlatList } from 'react-native'
import { VideoStoryCardView } from '@/features/media/video/VideoStoryCardView'
import { useWindowSize } from '@/platform/window'
import { View } from '@/uikit'
import { DefaultNewsCardPlaceholder } from './DefaultNewsCardPlaceholder'

interface Props {
  /** A news card's variant, or "VIDEO_STORY". */
  cardVariant?: string
  headerComponent?: ReactElement
}

const rows = Array.from({ length: 10 }, (_, row) => String(row + 1))

/** Skeletons in place of a list until its first page has loaded. */
export function DefaultPlaceholder({ cardVariant, headerComponent }: Props) {
  const isVideo = cardVariant === 'VIDEO_STORY'
  return (
    <FlatList
      // `FlatList` throws an error if `numColumns` changes, so the key remounts it.
      key={String(isVideo)}
      numColumns={isVideo ? 2 : 1}
      data={rows}
      keyExtractor={row => row}
      renderItem={({ index }) =>
        isVideo ? (
          <VideoPlaceholder isLeft={index % 2 === 0} />
        ) : (
          <DefaultNewsCardPlaceholder cardVariant={cardVariant} />
        )
      }
      ListHeaderComponent={headerComponent}
      showsVerticalScrollIndicator={false}
    />
  )
}

const VideoPlaceholder = ({ isLeft }: { isLeft: boolean }) => (
  <View
    flex={1}
    flexAlignItems="center"
    marginBottom={32}
    marginLeft={isLeft ? 20 : 10}
    marginRight={isLeft ? 10 : 20}
  >
    <VideoStoryCardView type="PLACEHOLDER" width={useWindowSize().width / 2 - 30} />
  </View>
)
