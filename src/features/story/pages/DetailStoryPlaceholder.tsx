import { Text, View } from '@/uikit'
import { StoryViewPlaceholder } from './StoryViewPlaceholder'

/** The skeleton of a story. */
export const DetailStoryPlaceholder = () => (
  <View paddingX={20} paddingTop={32}>
    <Text
      placeholder
      size="micro"
      fontWeight="bold"
      textTransform="uppercase"
      qaTag="story-channel"
    >
      Channel Provider
    </Text>
    <View marginTop={10} qaTag="story-title">
      <Text placeholder size="display-small" fontWeight="bold" qaTag="label-story-title">
        Title Placeholder
      </Text>
    </View>
    <View marginTop={16}>
      <Text placeholder>Publisher Placeholder</Text>
    </View>
    <Text placeholder size="micro" qaTag="story-date">
      This is Long Date and Time Placeholder
    </Text>
    <View
      height={200}
      marginTop={20}
      marginBottom={16}
      borderRadius={4}
      backgroundColorScheme="secondary"
    />
    <StoryViewPlaceholder />
  </View>
)
