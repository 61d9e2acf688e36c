import { useState } from 'react'
import { getUniqueEntries, usePagedFeed } from '@/core/data/paging/usePagedFeed'
import type { Content, SearchAllContentsVariables } from '@/core/data/types'
import { DefaultPlaceholder } from '@/features/feed/DefaultPlaceholder'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { VideoStoryCardView } from '@/features/media/video/VideoStoryCardView'
import SearchAllContents from '@/features/search/operations/SearchAllContents'
import { useWindowSize } from '@/platform/window'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes, SearchStoryResultType } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { TagItem, Tags, View } from '@/uikit'
import { firstPage, ResultList, renderInvariantView } from './ResultList'

interface Props {
  keyword: string
  type: 'STORY' | 'VIDEO_STORY'
}

const STORY_LIST = 'search-result-stories'

export function SearchResultStoryView({ keyword, type }: Props) {
  const [isNewest, setNewest] = useState(false)
  const { NEWEST, RELEVANCE } = SearchStoryResultType
  const { trackEvent, Track } = useTracking({
    context: { menu_name: isNewest ? NEWEST : RELEVANCE },
  })
  const variables: SearchAllContentsVariables = {
    ...firstPage(keyword, 10),
    sortType: isNewest ? 'PUBLISHED_AT_DESC' : 'RELEVANCE',
    filter: { type },
  }
  const feed = usePagedFeed(SearchAllContents, {
    variables,
    getPage: data => data.SearchAllContents,
    onNextPage: () =>
      trackEvent({
        name: EventTypes.AUTO_LOAD_MORE,
        card: CardTypes.STORY_LIST,
        context: { card_position: 1, card_name: CardNames.REGULAR_STORY },
      }),
  })

  const isVideo = type === 'VIDEO_STORY'
  const header = isVideo ? <View height={32} /> : <Sort isNewest={isNewest} onChange={setNewest} />
  return (
    <Track>
      <ResultList
        feed={feed}
        triggerTrackKey={STORY_LIST}
        elements={getUniqueEntries(feed.entries).map(({ entry: { object } }, index) => (
          <ResultCard key={object?.id} object={object} index={index} variables={variables} />
        ))}
        headerComponent={header}
        placeholder={
          <DefaultPlaceholder cardVariant={isVideo ? type : 'REGULAR'} headerComponent={header} />
        }
        emptyComponent={
          isVideo
            ? renderInvariantView(
                'video-story-notfound',
                'Video story',
                'video story',
                'no-collection',
              )
            : renderInvariantView('story-notfound', 'Story', 'story', 'no-content')
        }
        {...(isVideo && { estimatedItemSize: 327, numColumns: 2 })}
      />
    </Track>
  )
}

const Sort = (props: { isNewest: boolean; onChange: (isNewest: boolean) => void }) => (
  <Tags contentPosition="center" marginTop={8} marginBottom={12}>
    <TagItem
      title={t('search:story-result.button.relevance', 'Relevansi')}
      variant={props.isNewest ? 'secondary' : 'primary'}
      onClick={() => props.onChange(false)}
    />
    <TagItem
      title={t('search:story-result.button.newest', 'Terbaru')}
      variant={props.isNewest ? 'primary' : 'secondary'}
      onClick={() => props.onChange(true)}
    />
  </Tags>
)

interface ResultCardProps {
  object: Content['object']
  index: number
  /** The variables of the search query. The page of a pressed video uses them to continue with the next results. */
  variables: SearchAllContentsVariables
}

function ResultCard({ object, index, variables }: ResultCardProps) {
  const { width } = useWindowSize()
  if (object?.__typename === 'Story') {
    return (
      <NewsCardView
        qaTag={`news-card-${index}`}
        story={object}
        variant="REGULAR"
        showSeparator
        trackingData={{
          cardIndex: 0,
          cardName: CardNames.REGULAR_STORY,
          cardType: CardTypes.STORY_LIST,
          objectIndex: index,
          triggerTrackKey: STORY_LIST,
          keyword: variables.query,
        }}
      />
    )
  }
  if (object?.__typename !== 'VideoStory') return <View />
  const [marginLeft, marginRight] = index % 2 === 0 ? [20, 10] : [10, 20]
  return (
    <View flexAlignItems="center" marginBottom={32} {...{ marginLeft, marginRight }}>
      <VideoStoryCardView
        type="VIDEO_CARD"
        story={object}
        index={index}
        width={width / 2 - 30}
        cardPosition={1}
        triggerTrackKey={STORY_LIST}
        feedVariables={{ type: 'Search', variables }}
      />
    </View>
  )
}
