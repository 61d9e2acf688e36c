import { useNavigation } from '@react-navigation/native'
import type { ComponentType, ReactNode } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { useTranslation } from '@/shell/texts'
import { CardTypes, EventTypes, ProfileTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { TouchMargin } from '@/uikit'
import { BaseButton, Text as KitText, LabelLink, useTheme, View } from '@/uikit2'
import { getContributors } from './getContributors'
import { StoryContributors } from './StoryContributors'
import { useStoryViewContext } from './StoryViewContext'

type LinkText = ComponentType<{ children: ReactNode }>

interface Props {
  story: LoadedStory
  /** Renders the text of the links. */
  Text?: LinkText
}

/** Below a story's text: its publisher, its contributors, and the button to report it. */
export function StoryOrganisationInfoFooter({ story, Text = ThemedText }: Props) {
  const { Track } = useTracking({ card: CardTypes.BODY_CONTENT })
  const { isAuthorBlocked, isDeletedStory, isLorvantaPlus } = useStoryViewContext()
  const reader = useFindCurrentUserQuery().data?.FindCurrentUser
  const hasLinks = !isDeletedStory && !isAuthorBlocked
  const hasContributors = !isLorvantaPlus || story.publisher
  return (
    <Track>
      {hasLinks && (
        <View flexDirection="row" flexWrap="wrap" flexAlignItems="center" marginBottom={20}>
          {story.publisher && <PublisherLink publisher={story.publisher} Text={Text} />}
          {story.publisher && <Text>{' · '}</Text>}
          <ReportButton slug={story.slug} Text={Text} />
        </View>
      )}
      {hasContributors && <StoryContributors contributors={getContributors(story, reader?.id)} />}
    </Track>
  )
}

function ThemedText({ children }: { children: ReactNode }) {
  const { scheme } = useTheme()
  return <KitText color={scheme.link1}>{children}</KitText>
}

interface PublisherLinkProps {
  publisher: NonNullable<LoadedStory['publisher']>
  Text: LinkText
}

export function PublisherLink({ publisher, Text }: PublisherLinkProps) {
  const { t } = useTranslation()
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
      <TouchMargin x={0} y={10} />
      <Text>{t('common:organisation-info', 'Informasi Redaksi')}</Text>
    </LabelLink>
  )
}

function ReportButton({ slug, Text }: { slug: string; Text: LinkText }) {
  const { t } = useTranslation()
  const { trackEvent } = useTracking()
  const navigation = useNavigation()
  const openReportPage = () => {
    trackEvent({ name: EventTypes.CLICK_REPORT_STORY })
    navigation.navigate('Report', { type: 'story', slug })
  }
  return (
    <BaseButton qaTag="btn-report" onClick={openReportPage}>
      <TouchMargin x={0} y={10} />
      <Text>{t('report:report-story', 'Laporkan tulisan')}</Text>
    </BaseButton>
  )
}
