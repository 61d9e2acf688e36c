/*
 * Shows the comment's author and date, then its text, then a card for the object it was written
 * on. The card depends on `__typename`: a `Story` gets a news card and a `VideoStory` a video
 * card. For another type, or without an object, the comment stands alone.
 */
import type { FindCommentByID } from '@/core/data/types'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { VideoStoryCardView } from '@/features/media/video/VideoStoryCardView'
import { getWindowSize } from '@/platform/window'
import { Avatar, AvatarHeader, CommentRenderer, formatDate, Text, View } from '@/uikit'

/**
 * The query's result can be null, so the caller has to rule that out before rendering.
 */
type Comment = NonNullable<FindCommentByID['FindCommentByID']>

/** A comment with a card of the story that it belongs to. */
export function CommentEmbedCompartment({ comment }: { comment: Comment }) {
  // The date shown is that of the last update. Without one, the header has no info line.
  const { author, document, updatedAt, object } = comment
  const profile = `/${author?.username}`
  // The video card takes half the window's width less 30: in a window 360 wide, 360 / 2 - 30 =
  // 150.
  return (
    <View paddingX={20} paddingY={16} qaTag="reported-comment" style={{ gap: 12 }}>
      <AvatarHeader
        nameSingleLine
        infoSingleLine
        alignContentToCenter
        to={profile}
        image={
          <Avatar
            qaTag="reporter-avatar"
            size="medium"
            src={author?.profilePictureMedia?.externalURL ?? ''}
            name={author?.name ?? ''}
          />
        }
        name={
          <Text size="small" fontWeight="bold">
            {author?.name}
          </Text>
        }
        info={
          updatedAt ? (
            <Text size="micro" colorScheme="secondary">
              {formatDate(updatedAt, 'd MMMM yyyy')}
            </Text>
          ) : undefined
        }
      />
      <CommentRenderer value={document?.document} textSize="small" />
      {object?.__typename === 'Story' && (
        <NewsCardView variant="SMALL" qaTag="news-item" story={object} config={embedded} />
      )}
      {object?.__typename === 'VideoStory' && (
        <VideoStoryCardView
          type="VIDEO_CARD"
          story={object}
          index={0}
          cardPosition={0}
          width={getWindowSize().width / 2 - 30}
        />
      )}
    </View>
  )
}

/**
 * Created once, so that `NewsCardView` gets the same set on each render.
 */
const embedded = new Set(['EMBED', 'ROUNDED', 'HIDE DATE'])
