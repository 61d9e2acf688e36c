import { useNavigation } from '@react-navigation/native'
import FindTrendingStoriesQuery, {
  useFindTrendingStoriesByChannelSlugQuery,
  useFindTrendingStoriesQuery,
} from '@/features/home/operations/FindTrendingStoriesQuery'
import { ServerDown } from '@/shell/ServerDown'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text } from '@/uikit'
import StoryListView from './StoryListView'

type TrendingFlag =
  /** The stories of the whole platform, even if there is a `channel`. */
  | 'GENERAL CONTENT'
  | 'DISABLE_TITLE_ELLIPSIS'
  | 'DISABLE_INDEX'
  | 'SHOW_CHANNEL_NAME'
  | 'HIDE_LOAD_MORE'

interface Props {
  channel?: { slug?: string | null; name?: string | null } | null
  config?: ReadonlySet<TrendingFlag>
  shouldFetchFromNetwork?: boolean
  shouldSingleFetch?: boolean
  cardPositionIndex: number
  /** The row's index in the surrounding list, for the cards' impressions. The default is `cardPositionIndex`. */
  index?: number
  userAliasID?: string
  /** The id of the story whose page shows this section. */
  articleId?: string
  storyType?: string
}

/** Five trending stories of a channel or of the whole platform. */
export default function TrendingStoriesView(props: Props) {
  const { channel, config, cardPositionIndex, articleId } = props
  const navigation = useNavigation()
  const { trackEvent } = useTracking()
  const channelSlug = config?.has('GENERAL CONTENT') ? '' : (channel?.slug ?? '')
  const { stories, loading, error, refetch } = useTrendingStories(channelSlug, props)
  const isNumbered = !config?.has('DISABLE_INDEX')
  const title =
    channel && config?.has('SHOW_CHANNEL_NAME')
      ? t('story:trending-with-title', { title: channel.name })
      : t('story:trending', 'Trending')

  const handleLoadMore = () => {
    navigation.navigate('Trending', channel?.slug ? { slug: channel.slug } : undefined)
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      card: CardTypes.CARD_HEADER,
      context: {
        story_id: articleId ?? '',
        source: articleId ?? '',
        card_position: cardPositionIndex + 1,
        card_name: CardNames.TRENDING,
        story_type: props.storyType ?? '',
      },
    })
  }

  return (
    <StoryListView
      qaTag="section-trending"
      title={
        config?.has('DISABLE_TITLE_ELLIPSIS') ? (
          <Text accessibilityRole="header" size="extra-large" fontWeight="bold">
            {title}
          </Text>
        ) : (
          title
        )
      }
      headerTo={channelSlug ? `/trending/${channelSlug}` : '/trending'}
      showMore
      hideLoadMore={config?.has('HIDE_LOAD_MORE')}
      handleFetchMore={handleLoadMore}
      loading={loading}
      stories={stories}
      error={error}
      onErrorComp={<ServerDown onRetry={refetch} />}
      showIndex={isNumbered}
      fullWidth={isNumbered}
      index={props.index}
      cardName={CardNames.TRENDING}
      cardType={CardTypes.STORY_LIST}
      cardPositionTrack={cardPositionIndex}
      articleId={articleId}
    />
  )
}

function useTrendingStories(channelSlug: string, props: Props) {
  const variables = { size: 5, cursorType: 'PAGE', userAliasID: props.userAliasID } as const
  const options = {
    fetchPolicy: props.shouldFetchFromNetwork ? 'cache-and-network' : 'cache-first',
    notifyOnNetworkStatusChange: true,
    context: { ...FindTrendingStoriesQuery.defaultContext, singleFetch: props.shouldSingleFetch },
  } as const
  const platformQuery = useFindTrendingStoriesQuery({
    ...options,
    variables,
    skip: channelSlug !== '',
  })
  const channelQuery = useFindTrendingStoriesByChannelSlugQuery({
    ...options,
    variables: { ...variables, channelSlug },
    skip: channelSlug === '',
  })
  const { loading, error, refetch } = channelSlug ? channelQuery : platformQuery
  const page = channelSlug
    ? channelQuery.data?.FindTrendingStoriesByChannelSlug
    : platformQuery.data?.FindTrendingStories
  return { stories: page?.edges ?? [], loading, error, refetch }
}
