import { ScrollView } from 'react-native'
import { DeferRender } from '@/features/feed/DeferRender'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { BannerSpacer } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Text } from '@/uikit'
import { SearchHistorySection } from './start/SearchHistorySection'
import { SearchPopular } from './start/SearchPopular'
import { SearchSection } from './start/SearchSection'
import { SearchTopicSuggestionList } from './start/SearchTopicSuggestionList'
import { useSuggestTopic } from './start/useSuggestTopic'

/** The page below the search field of the classic header. The field writes its text into the route's `query`. */
export default function SearchPage() {
  const { trackEvent, Track } = useTracking(
    { page: PageTypes.SEARCH, card: CardTypes.REGULAR_LIST },
    { dispatchOnMount: true },
  )
  const navigation = useStackNavigation()
  const suggestTopic = useSuggestTopic(useRouteParams<'Search'>().query)

  function handleUpdateQuery(keyword: string, index: number) {
    trackEvent({
      name: EventTypes.CLICK_SEARCH,
      context: {
        card_name: CardNames.TRENDING_SEARCH,
        card_position: 1,
        keyword,
        object_position: index + 1,
      },
    })
    navigation.navigate('SearchResult', { keyword })
  }

  return (
    <Track>
      <DeferRender placeholder={<SearchPlaceholder />}>
        <KeyboardAvoidingPage>
          <BannerSpacer />
          <ScrollView keyboardShouldPersistTaps="handled">
            {suggestTopic ? (
              <SearchTopicSuggestionList suggestTopic={suggestTopic} />
            ) : (
              <>
                <SearchPopular onItemClick={handleUpdateQuery} />
                <SearchHistorySection />
              </>
            )}
          </ScrollView>
        </KeyboardAvoidingPage>
      </DeferRender>
    </Track>
  )
}

function SearchPlaceholder() {
  const text = t('common:loading', 'Sedang Memuat')
  return (
    <SearchSection title={text}>
      <Text colorScheme="secondary">{text}</Text>
    </SearchSection>
  )
}
