import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { useTranslation } from '@/shell/texts'
import { CardTypes, EventTypes, ProfileTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { BaseButton, LabelLink, Text, useTheme, View } from '@/uikit2'
import { getContributors } from '../getContributors'
import { StoryContributors } from '../StoryContributors'
import type { LoadedStory } from '../useStoryHandler'
import { useStoryViewContext } from './StoryViewContext'

/** Under a story's text: who answers for it, and where to complain about it. */
export function StoryOrganisationInfoFooter({ story }: { story: LoadedStory }) {
  const { Track } = useTracking({ card: CardTypes.BODY_CONTENT })
  const { isAuthorBlocked, isDeletedStory, isLorvantaPlus } = useStoryViewContext()
  const reader = useFindCurrentUserQuery().data?.FindCurrentUser
  const { scheme } = useTheme()
  const hasLinks = !isDeletedStory && !isAuthorBlocked
  const hasContributors = !isLorvantaPlus || story.publisher
  return (
    <Track>
      {hasLinks && (
        <View flexDirection="row" flexAlignItems="center" marginBottom={20}>
          {story.publisher && <PublisherLink publisher={story.publisher} />}
          {story.publisher && <Text color={scheme.link1}>{' · '}</Text>}
          <ReportButton slug={story.slug} />
        </View>
      )}
      {hasContributors && <StoryContributors contributors={getContributors(story, reader?.id)} />}
    </Track>
  )
}

export function PublisherLink({ publisher }: { publisher: NonNullable<LoadedStory['publisher']> }) {
  const { t } = useTranslation()
  const { scheme } = useTheme()
  const { trackEvent } = useTracking()
  const { id, slug, isPremium } = publisher
  const context = {
    profile_id: id,
    profile_type: isPremium ? ProfileTypes.PREMIUM_PUBLISHER : ProfileTypes.PUBLISHER,
  }
  return (
    <LabelLink
      to={`/${slug}/organisation-info`}
      qaTag="story-organisation-info"
      onClick={() => trackEvent({ name: EventTypes.CLICK_DETAIL_INFORMATION, context })}
    >
      <Text color={scheme.link1}>{t('common:organisation-info', 'Informasi Redaksi')}</Text>
    </LabelLink>
  )
}

function ReportButton({ slug }: { slug: string }) {
  const { t } = useTranslation()
  const { scheme } = useTheme()
  const { trackEvent } = useTracking()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const report = () => {
    trackEvent({ name: EventTypes.CLICK_REPORT_STORY })
    navigation.navigate('Report', { type: 'story', slug })
  }
  return (
    <BaseButton qaTag="btn-report" onClick={report}>
      <Text color={scheme.link1}>{t('report:report-story', 'Laporkan tulisan')}</Text>
    </BaseButton>
  )
}
