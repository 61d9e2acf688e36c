import type { LoadedStory } from '@/core/records/useStoryHandler'
import { Image, Text, useUikit, View } from '@/uikit2'
import { StoryHelperV2 } from '../StoryHelperV2'
import { useStoryViewContext } from '../StoryViewContext'
import type { AuthorLabel } from '../useComposeStoryViewContext'
import { StoryAuthorTypeLabel } from './StoryAuthorTypeLabel'
import { StoryTopCoverMedia } from './StoryTopCoverMedia'

interface Props {
  story: LoadedStory
  authorLabel?: AuthorLabel
}

/** The title with its labels, over the story's cover if it has one. */
export function StoryHeaderView({ story, authorLabel }: Props) {
  const { getUrl } = useUikit()
  const { topCoverMedia, isBreakingNews, isLorvantaPlus } = useStoryViewContext()
  const color = topCoverMedia ? 'white' : undefined
  const head = (
    <View flexDirection="column" flexGap={16}>
      {isBreakingNews && (
        <Image
          background={getUrl('assets/logos/lorvanta-breaking-news.png')}
          width={158}
          height={48}
          objectFit="contain"
          backgroundColor="transparent"
        />
      )}
      {authorLabel && <StoryAuthorTypeLabel authorLabel={authorLabel} />}
      <Text
        size="display-medium"
        fontWeight="bold"
        family="serif"
        color={color}
        accessibilityRole="header"
        testID="story-title"
      >
        {story.title}
      </Text>
      {!isLorvantaPlus && StoryHelperV2.isStoryUpdated(story) && (
        <Text size="small" color={color}>
          {`Last update ${StoryHelperV2.getStoryDate(story, 'UPDATE')}`}
        </Text>
      )}
    </View>
  )
  if (!topCoverMedia) return <View paddingTop={12}>{head}</View>
  return <StoryTopCoverMedia config={topCoverMedia}>{head}</StoryTopCoverMedia>
}
