import type { ReactElement, ReactNode } from 'react'
import type { StoryMini } from '@/core/data/types'
import { NothingFound } from '@/features/feed/FeedList'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { t } from '@/shell/texts'
import { Button, Heading, LabelLink, ListCompartment, View } from '@/uikit'

interface HeadingProps {
  title: ReactNode
  /** The path that a press on the heading opens. */
  headerTo?: string
  loading?: boolean
  showMore?: boolean
  hideLoadMore?: boolean
  handleFetchMore?: () => void
  qaTag?: string
}

interface Props extends HeadingProps {
  stories: readonly StoryMini[]
  /** Shows skeletons even if there are stories. */
  forceLoading?: boolean
  error?: unknown
  /** Rendered in place of the cards if there is an `error` and there are no `stories`. */
  onErrorComp?: ReactElement
  /** Shows a number on each card. */
  showIndex?: boolean
  variant?: string
  cardConfig?: ReadonlySet<string>
  fullWidth?: boolean
  /** The row's index in the surrounding list, for the cards' impressions. The default is `cardPositionTrack`. */
  index?: number
  cardPositionTrack?: number
  cardName?: string
  cardType?: string
  articleId?: string
  triggerTrackScrollOnMount?: boolean
}

const showIndexConfigs = new Set(['SHOW INDEX'])
const noConfigs = new Set<string>()

/** A title with a few stories, as one compartment of a list. */
export default function StoryListView(props: Props) {
  const { stories, loading, cardConfig, qaTag } = props
  const hasStories = stories.length > 0

  const renderItems = () => {
    if (props.forceLoading || (loading && !hasStories)) return renderPlaceholders({ cardConfig })
    if (!hasStories) return (Boolean(props.error) && props.onErrorComp) || <NothingFound />
    return stories.map((story, objectIndex) => (
      <NewsCardView
        key={story.id}
        qaTag={`news-card-${objectIndex}`}
        story={story}
        index={props.index}
        variant={props.variant ?? 'REGULAR'}
        fullWidth={props.fullWidth}
        config={story.isSnackable ? new Set([...(cardConfig ?? []), 'AUTO HEIGHT']) : cardConfig}
        triggerTrackScrollOnMount={props.triggerTrackScrollOnMount}
        trackingData={{
          articleId: props.articleId,
          cardIndex: props.cardPositionTrack,
          cardName: props.cardName,
          cardType: props.cardType,
          objectIndex,
          objectGroupCount: stories.length,
        }}
      />
    ))
  }

  return (
    <View qaTag={qaTag}>
      <ListCompartment
        disableScroll
        header={<ListHeading {...props} />}
        configs={props.showIndex && hasStories ? showIndexConfigs : noConfigs}
      >
        {renderItems()}
      </ListCompartment>
    </View>
  )
}

interface PlaceholderProps {
  cardVariant?: string
  cardConfig?: ReadonlySet<string>
  size?: number
}

/** The skeletons alone, for pages that haven't mounted this list yet. */
export const DefaultPlaceholder = (props: PlaceholderProps) => (
  <View>{renderPlaceholders(props)}</View>
)

const renderPlaceholders = ({ cardVariant = 'REGULAR', cardConfig, size = 5 }: PlaceholderProps) =>
  Array.from({ length: size }, (_, index) => (
    <NewsCardView key={String(index)} variant={cardVariant} config={cardConfig} />
  ))

function ListHeading(props: HeadingProps) {
  const { title, headerTo, handleFetchMore } = props
  const offersMore = props.showMore && !props.hideLoadMore && !props.loading
  const more = offersMore && (
    <Button
      size="x-small"
      variant="text"
      icon="chevron-next-gray"
      iconPosition="right"
      accessibilityLabel={t('common:view-more', 'Lihat lebih banyak')}
      qaTag={props.qaTag}
      onClick={handleFetchMore}
    />
  )
  const heading = (
    <Heading variant="red" to={headerTo} rightElement={more}>
      {title}
    </Heading>
  )
  if (!headerTo && !handleFetchMore) return heading
  return (
    <LabelLink to={headerTo} onClick={handleFetchMore}>
      {heading}
    </LabelLink>
  )
}
