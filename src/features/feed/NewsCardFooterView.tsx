import { memo } from 'react'
import { type CardStory, getCommentsPath } from '@/core/records/cardRecords'
import { useObtainStoryStatisticsQuery } from '@/features/home/operations/ObtainStoryStatisticsQuery'
import { EventTypes } from '@/tracking/constants'
import {
  composeNewsCardTrackingObject,
  type NewsCardTracking,
} from '@/tracking/impressions/composeNewsCardTrackingObject'
import { useTracking } from '@/tracking/layer'
import { formatDate, NewsCardFooter, useRelativeTimeText } from '@/uikit'

interface Props {
  story: CardStory
  variant?: string
  disableComment?: boolean
  disableLike?: boolean
  /** Added to the event for a press on the comment button. */
  trackingData?: NewsCardTracking
}

/** The footer of a story's card: its date and, if they are enabled, its counts. */
export const NewsCardFooterView = memo(
  function NewsCardFooterView(props: Props) {
    const date = usePublicationDate(props.story)
    // `CountedFooter` watches a query for the counts. The cards of long lists show only the date, and don't need it.
    if (!props.disableComment || !props.disableLike) return <CountedFooter {...props} date={date} />
    return <NewsCardFooter variant={props.variant} date={date} />
  },
  (before, after) => before.story.id === after.story.id && before.variant === after.variant,
)

function CountedFooter({
  story,
  date,
  variant,
  disableComment,
  disableLike,
  trackingData,
}: Props & { date: string }) {
  const { trackEvent } = useTracking(
    trackingData && composeNewsCardTrackingObject({ story, ...trackingData }),
  )
  const { data } = useObtainStoryStatisticsQuery({
    variables: { storyID: story.id },
    // The query that fetched the story has fetched its counts, too.
    fetchPolicy: 'cache-only',
  })
  const counts = data?.ObtainStoryStatistics
  const action = new Set<string>()
  if (story.isDisableComment === false && !disableComment) action.add('COMMENT')
  if (story.isDisableLike === false && !disableLike) action.add('LIKE')

  const track = (pressed: string) => {
    if (pressed !== 'COMMENT') return
    const comment_count = story.statistic?.commentCount ?? 0
    trackEvent({ name: EventTypes.CLICK_COMMENT, context: { comment_count } })
  }

  return (
    <NewsCardFooter
      variant={variant}
      date={date}
      action={action}
      counts={
        new Map([
          ['LIKE', counts?.likeCount ?? 0],
          ['COMMENT', counts?.commentCount ?? 0],
        ])
      }
      paths={new Map([['COMMENT', getCommentsPath(story)]])}
      handler={track}
    />
  )
}

const usePublicationDate = ({ publishedAt }: CardStory) =>
  useRelativeTimeText(() => formatDate(publishedAt || new Date(), 'd MMM yyyy'))
