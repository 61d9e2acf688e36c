import { useHeaderHeight } from '@react-navigation/elements'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { Placeholder, Text, View } from '@/uikit2'
import { DetailStoryPlaceholder } from '../DetailStoryPlaceholder'

/** The placeholder of a story's page. Most stories have a cover, so it shows one until the record has loaded. */
export function StoryPagePlaceholder({ story }: { story?: LoadedStory }) {
  const headerHeight = useHeaderHeight()
  if (story && !story.leadMedia?.length) {
    return (
      <View style={{ paddingTop: headerHeight }}>
        <DetailStoryPlaceholder />
      </View>
    )
  }
  return (
    <View flex={1} overflow="hidden">
      <Placeholder ratio={[5, 7]} />
      <View flexDirection="row" flexAlignItems="center" flexGap={12} padding={20}>
        <View width={48} height={48} borderRadius={24} backgroundColorScheme="placeholder" />
        <View flex={1}>
          <Text placeholder overridePlaceholderColor>
            Nama penerbit
          </Text>
          <Text placeholder overridePlaceholderColor size="small">
            Tanggal terbit dan waktu baca
          </Text>
        </View>
      </View>
      <View paddingX={20}>
        <Text placeholder overridePlaceholderColor family="serif">
          {paragraph}
        </Text>
      </View>
    </View>
  )
}

const paragraph = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit. '.repeat(8)
