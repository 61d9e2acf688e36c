import type { VideoStory } from '@/core/data/types'
import { getVideoStoryPath } from '@/core/records/cardRecords'
import { useFindVideoStoryByIDQuery } from '@/features/sharing/operations/FindVideoStoryByIDQuery'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, Text, VideoStoryEmbedCard, View } from '@/uikit'

const WIDTH = 300

/** A short upright video in the middle of a story. */
export function VideoStoryEmbedCardView({ id }: { id: string }) {
  const { data, loading } = useFindVideoStoryByIDQuery({ variables: { id } })
  const { trackEvent } = useTracking({
    card: CardTypes.BODY_CONTENT,
    context: { card_name: CardNames.EMBED_VIDEO_STORY },
  })
  const story = data?.FindVideoStoryByID
  const trackClick = () =>
    trackEvent({
      name: EventTypes.CLICK_VIDEO_STORY,
      context: {
        video_story_id: story?.id,
        video_id: story?.video?.id,
        comment_count: story?.statistic?.commentCount,
        like_count: story?.statistic?.likeCount,
      },
    })
  return (
    <View width="100%" flexAlignItems="center">
      {story && !story.deletedAt ? (
        <VideoStoryEmbedCard
          {...getCardContent(story)}
          onClick={trackClick}
          width={WIDTH}
          qaTag="video-story-embed-card"
        />
      ) : loading ? (
        <VideoStoryEmbedCard {...loadingContent} width={WIDTH} qaTag="video-story-embed-card" />
      ) : (
        <Unavailable />
      )}
    </View>
  )
}

const loadingContent = {
  footer: { title: 'Sedang memuat', author: { name: 'Sedang Memuat' } },
  configs: new Set(['PLACEHOLDER']),
}

function getCardContent({ id, title, createdAt, video, publisher, author }: VideoStory) {
  const owner = publisher
    ? { ...publisher, avatar: publisher.avatarMedia?.externalURL }
    : { ...author, avatar: author?.profilePictureMedia?.externalURL }
  return {
    image: video?.posterMedia?.externalURL,
    path: `${getVideoStoryPath({ id, publisher, author })}?type=Embed`,
    footer: {
      title: title ?? '',
      date: createdAt ?? undefined,
      author: {
        name: owner.name ?? '',
        avatar: owner.avatar,
        flags: new Set(owner.isVerified ? ['VERIFIED'] : []),
      },
    },
  }
}

const Unavailable = () => (
  <View
    width={WIDTH}
    borderRadius={6}
    backgroundColor="black"
    flexAlignItems="center"
    flexJustifyContent="center"
    style={{ aspectRatio: 0.5625 }}
  >
    <Icon name="close-white" size="large" />
    <Text color="white">Video unavailable, error or deleted</Text>
  </View>
)
