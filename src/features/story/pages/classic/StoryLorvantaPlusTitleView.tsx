import { useEffect, useState } from 'react'
import { hasDisturbingImage } from '@/core/records/cardRecords'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { ImageRestriction, Text, Thumbnail, useUikit, View } from '@/uikit'
import { useStoryViewContext } from '../StoryViewContext'
import { StoryAuthorAvatar } from './StoryAuthorAvatar'
import { StoryDateRow } from './StoryDateRow'

/** The header of a premium story: its lead picture, title, author and date. */
export const StoryLorvantaPlusTitleView = ({ story }: { story: LoadedStory }) => (
  <View marginBottom={8}>
    <LeadPicture story={story} />
    <View paddingX={20} paddingTop={20} style={{ gap: 10 }}>
      <View qaTag="story-title">
        <Text
          accessibilityRole="header"
          size="display-small"
          fontWeight="bold"
          qaTag="label-story-title"
        >
          {story.title}
        </Text>
      </View>
      <StoryAuthorAvatar story={story} />
      <StoryDateRow story={story} />
    </View>
  </View>
)

function LeadPicture({ story }: { story: LoadedStory }) {
  const { toCDN } = useUikit()
  const { loading, isRestricted, isAuthorBlocked } = useStoryViewContext()
  const isDisturbing = hasDisturbingImage(story)
  const [isBlurred, setIsBlurred] = useState(isDisturbing)
  useEffect(() => {
    if (!loading) setIsBlurred(isDisturbing)
  }, [loading, isDisturbing])

  const url = story.leadMedia?.[0]?.externalURL
  // If the text is withheld because of the reader's age or a blocked author, so is the picture.
  if (!url || isRestricted || isAuthorBlocked) return null
  return (
    <ImageRestriction shouldRestrict={isBlurred} onConfirm={() => setIsBlurred(false)}>
      <Thumbnail
        variant="wide"
        src={toCDN(url, 'best', isBlurred ? 16 : 480, [16, 9], isBlurred ? 80 : undefined)}
        backgroundColor={isBlurred ? 'black' : undefined}
      />
    </ImageRestriction>
  )
}
