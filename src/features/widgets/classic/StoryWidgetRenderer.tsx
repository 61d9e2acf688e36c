import { cloneElement } from 'react'
import type { Story } from '@/core/data/types'
import { constructTargetingArgument } from '@/tracking/ads/constructTargetingArgument'
import { useFindAllChannelWidgetsByChannelIDQuery } from '../operations/FindAllChannelWidgetsByChannelIDQuery'
import { QuickCountWidget } from './QuickCountWidget'
import { RamadhanWidgetRenderer } from './ramadan/RamadhanWidgetRenderer'
import { mapWidgetInjections, VIDEO_WIDGET_TYPE } from './widgetInjections'

interface Props {
  /** Empty for a story without a channel. */
  channelID: string
  story: Pick<Story, 'id' | 'slug' | 'channel' | 'collection' | 'productInfo' | 'isCleanView'>
  /**
   * The number of this section below the story, from 1. `ScrollTracking` sends the widgets' impressions when the list
   * reports that the section with this number is visible.
   */
  index: number
}

/** The widgets below a story: those of its channel, the prayer times in Ramadan, and the counts of an election. */
export function StoryWidgetRenderer({ channelID, story, index }: Props) {
  const { data } = useFindAllChannelWidgetsByChannelIDQuery({
    variables: { id: channelID, cursor: '1', cursorType: 'PAGE', size: 10 },
    fetchPolicy: 'network-only',
  })
  const widgets = mapWidgetInjections({
    channelWidgets: data?.FindAllChannelWidgetsByChannelID?.edges,
    channelID,
    isStoryPage: true,
    sourceStoryId: story.id,
    videoAd: getAdTargeting(story),
  }).map(([, widget]) => cloneElement(widget, { index }))
  return (
    <>
      {widgets.filter(({ props }) => props.flashListItemType === VIDEO_WIDGET_TYPE)}
      <RamadhanWidgetRenderer index={index} />
      <QuickCountWidget cardPositionIndex={index} />
      {widgets.filter(({ props }) => props.flashListItemType !== VIDEO_WIDGET_TYPE)}
    </>
  )
}

const getAdTargeting = ({ slug, channel, collection, productInfo, isCleanView }: Props['story']) =>
  constructTargetingArgument(
    'article',
    channel?.slug,
    slug,
    null,
    collection?.id,
    null,
    Boolean(productInfo),
    isCleanView,
    Boolean(collection ?? productInfo),
  )
