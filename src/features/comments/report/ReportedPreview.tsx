/*
 * Picks the preview by the object's `__typename`. Stories and videos become small news cards,
 * though a video's data is first converted to the card's content. Comments and users have
 * components of their own.
 */
import { contentDataFromVideoStoryFragment } from '@/features/feed/contentDataFromVideoStoryFragment'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { AuthorHeaderView } from '@/navigation/AuthorHeaderView'
import { CardTypes } from '@/tracking/constants'
import { NewsCard, View } from '@/uikit'
import { CommentEmbedCompartment } from './CommentEmbedCompartment'
import type { ReportedObject } from './useReportedObject'

/**
 * Outside the component, so the set stays the same object between renders.
 */
const storyConfig = new Set(['HIDE DATE'])

/** A preview of the object that is being reported. */
export function ReportedPreview({ reported }: { reported: ReportedObject }) {
  // The cases cover each member of `ReportedObject`. A new member needs a case here, or it has no
  // preview.
  switch (reported.__typename) {
    case 'Story':
      // The card stands alone and not in a list, so both indexes in its tracking data are 0.
      return (
        <NewsCardView
          hideFooter
          triggerTrackScrollOnMount
          variant="SMALL"
          story={reported}
          config={storyConfig}
          trackingData={{
            cardIndex: 0,
            cardType: CardTypes.SINGLE_CARD,
            objectIndex: 0,
            reportType: 'story',
          }}
        />
      )
    case 'VideoStory': {
      // A video may have no poster, and the card then gets an empty `src`.
      const poster = reported.video?.posterMedia
      return (
        <NewsCard
          qaTag="video-story-news-card"
          variant="SMALL"
          content={contentDataFromVideoStoryFragment(reported)}
          image={{ src: poster?.externalURL ?? '' }}
        />
      )
    }
    case 'Comment':
      return <CommentEmbedCompartment comment={reported} />
    case 'User':
      return (
        <View padding={12}>
          <AuthorHeaderView data={reported} avatarSize="medium" />
        </View>
      )
  }
}
