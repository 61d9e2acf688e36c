import type { ReactNode } from 'react'
import { useSearchAllTopicsV2Query } from '@/features/search/operations/SearchAllTopicsV2Query'
import { useStackNavigation } from '@/navigation/routes'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { LabelLink, Separator, Text, View } from '@/uikit'

const MIN_LENGTH = 3
const NO_TOPIC = 'Tidak dapat menemukan topik yang anda cari'

export function SearchTopicSuggestionList({ suggestTopic }: { suggestTopic: string }) {
  const { trackEvent } = useTracking()
  const navigation = useStackNavigation()
  const isTooShort = suggestTopic.length < MIN_LENGTH
  const { data, loading, error, refetch } = useSearchAllTopicsV2Query({
    variables: { query: suggestTopic, cursor: '1', cursorType: 'PAGE', size: 5 },
    skip: isTooShort,
    notifyOnNetworkStatusChange: true,
  })
  const topics = (!isTooShort && data?.SearchAllTopicsV2?.edges) || []

  function searchFor(keyword: string) {
    trackEvent({
      name: EventTypes.CLICK_KEYWORD_SUGGESTION,
      card: CardTypes.HEADER,
      page: PageTypes.WHITE_SPACE_SEARCH,
      context: { keyword },
    })
    navigation.navigate('SearchResult', { keyword })
  }

  if (topics.length > 0) {
    return topics.map(({ id, name }) => (
      <LabelLink key={id} onClick={() => searchFor(name ?? '')}>
        <Line>{name}</Line>
        <Separator />
      </LabelLink>
    ))
  }
  if (loading) return <Line>{t('common:loading', 'Sedang memuat')}</Line>
  if (!error) return <Line>{NO_TOPIC}</Line>
  return (
    <LabelLink onClick={() => refetch().catch(() => {})}>
      <Line>
        {t('common:error.common.content', 'Terjadi kesalahan pada sistem kami')}{' '}
        <Text color="blue">{t('common:try-reloading', 'Coba muat ulang')}</Text>
      </Line>
    </LabelLink>
  )
}

const Line = ({ children }: { children?: ReactNode }) => (
  <View paddingX={16} paddingY={14}>
    <Text>{children}</Text>
  </View>
)
