import type { CollectionSimple } from '@/core/data/types'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { RunningNewsHeroCard, View } from '@/uikit'
import { isPinnedRunningNews, isRunningNewsLive } from '../isRunningNewsLive'
import { RunningNewsNotificationButton } from '../RunningNewsNotificationButton'
import { getPinTrackingContext, type Position } from './placement'

interface Props {
  /** Without a collection this is a skeleton. */
  collection?: CollectionSimple | null
  index: number
  position?: Position
  followButtonPosition?: string
  /** Added to the tracking events, but only on the page of a quick post. */
  context?: Record<string, unknown>
}

/** The head of the compartment: the thread's cover, its title and the button for notifications. */
export function RunningNewsHero({ collection, index, position, ...props }: Props) {
  const { trackEvent } = useTracking()
  if (!collection) {
    return <RunningNewsHeroCard title="Placeholder" summary="Placeholder" configs={loading} />
  }

  const isDetailStory = position === 'DETAIL_STORY'
  const isDetailQuickStory = position === 'DETAIL_QUICK_STORY'
  const context = {
    additional_info: collection.id,
    card_name: CardNames.INFORMATION_CARD,
    ...getPinTrackingContext(position, collection),
    ...(isDetailQuickStory && props.context),
  }
  const configs = new Set<string>()
  if (isPinnedRunningNews(collection)) configs.add('PINNED')
  if (isRunningNewsLive(collection)[0]) configs.add('LIVE')

  const isBellOnTop = props.followButtonPosition === 'TOP'
  const bell = (
    <RunningNewsNotificationButton
      // The key remounts the button when its row is recycled. Otherwise the state of the new thread would look like the
      // result of a press, and show an alert.
      key={collection.id}
      id={collection.id}
      type={isBellOnTop ? 'small' : undefined}
      index={index}
      isPinned={collection.isPinned === true}
      isDetailStory={isDetailStory}
      isDetailQuickStory={isDetailQuickStory}
      tracker={{ ...(isDetailQuickStory && context), additional_info: collection.id }}
    />
  )
  return (
    <ScrollTracking
      id={`runningNewsSection${isDetailStory ? 'Detail' : 'Home'}`}
      index={index}
      scrollType={EventTypes.SCROLL_VIEW_BREAKING_NEWS}
      card={CardTypes.BREAKING_NEWS_CARD}
      context={context}
      itemPositionPercentage={isDetailStory ? 70 : undefined}
    >
      <RunningNewsHeroCard
        title={collection.title ?? ''}
        summary={collection.description ?? ''}
        image={{
          src: collection.coverMedia?.externalURL ?? '',
          width: 0,
          height: 0,
        }}
        path={collection.slug ? `/breakingnews/${collection.slug}` : ''}
        configs={configs}
        onClick={() => trackEvent({ name: EventTypes.CLICK_BREAKING_NEWS, context })}
        followButton={isBellOnTop && bell}
        footer={!isBellOnTop && <View marginTop={28}>{bell}</View>}
      />
    </ScrollTracking>
  )
}

const loading = new Set(['PLACEHOLDER'])
