import type { ReactNode } from 'react'
import { StoryPollingView } from '@/features/home/cards/StoryPollingView'
import { BreakingNewsCompartment } from '@/features/home/sections/BreakingNewsCompartment'
import { ChannelStoriesSectionView } from '@/features/home/sections/ChannelStoriesSectionView'
import { CommonCompartmentFooter } from '@/features/home/sections/CommonCompartmentFooter'
import { LrvplusHeroCardConfig } from '@/features/home/sections/LrvplusHeroCardConfig'
import { RunningNewsCardView } from '@/features/home/sections/RunningNewsCardView'
import { TopicSectionView } from '@/features/home/sections/TopicSectionView'
import { TopicsCarouselCompartment } from '@/features/home/sections/TopicsCarouselCompartment'
import { BlockedView } from '@/features/profile/BlockedView'
import { NotFoundView } from '@/navigation/NotFoundView'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { NodeIndexView } from '@/story/render/reimagined/NodeIndexView'
import { LoadMoreView, Placeholder, Text, View } from '@/uikit2'
import { DeletedStoryView } from '../DeletedStoryView'
import { describeSponsoredStory } from '../describeSponsoredStory'
import { AgeRestrictionView } from './AgeRestrictionView'
import type { StorySectionItem } from './composeStorySections'
import { LorvantaPlusSectionView } from './LorvantaPlusSectionView'
import { StoryAuthorView } from './StoryAuthorView'
import { StoryCommentSection } from './StoryCommentSection'
import { StoryHeaderView } from './StoryHeaderView'
import { StoryOrganisationInfoFooter } from './StoryOrganisationInfoFooter'
import { StorySponsorSection } from './StorySponsorSection'
import { StoryTopicSection } from './StoryTopicSection'
import { useStoryViewContext } from './StoryViewContext'
import { SummaryDetailCompartment } from './SummaryDetailCompartment'

interface Props {
  item: StorySectionItem
  /** The section's place in the list. */
  index: number
}

export function StorySectionView({ item, index }: Props) {
  const { useTopCoverMedia } = useStoryViewContext()
  const section = <Section item={item} index={index} />
  return isInset(item, useTopCoverMedia) ? <View paddingX={20}>{section}</View> : section
}

const insetSections = ['restricted', 'comment']

/** Pictures, covers and whatever leads away from the story are as wide as the screen. */
export function isInset(
  { type, isSlateBlock }: Pick<StorySectionItem, 'type' | 'isSlateBlock'>,
  hasCover: boolean,
) {
  if (isSlateBlock) return type !== 'figure'
  if (type === 'story-header-section') return !hasCover
  return type.startsWith('story') || insetSections.includes(type)
}

function Section({ item, index }: Props): ReactNode {
  const { story } = useStoryViewContext()
  if (item.isSlateBlock) return <NodeIndexView index={index}>{item.node}</NodeIndexView>

  const { cardPosition = 1, objectPosition = 1 } = item.position ?? {}
  const section = { index, trackingData: { cardPosition } }
  switch (item.type) {
    case 'story-header-section':
      return <StoryHeaderView {...item.value} />
    case 'story-author-header-section':
      return <StoryAuthorView value={item.value} />
    case 'story-author-disclaimer-section':
      return (
        <View padding={12} backgroundColorScheme="secondary">
          <Text size="small" family="serif" italic>
            {`Tulisan dari ${item.value?.name ?? ''} tidak mewakili pandangan dari redaksi lorvanta`}
          </Text>
        </View>
      )
    case 'summary-compartment':
      return <SummaryDetailCompartment title="Rangkuman Artikel" brief={item.value.summary} />
    case 'story-polling-section':
      return <StoryPollingView polling={item.value} hideQuestion />
    case 'story-sponsor-section':
      return (
        <StorySponsorSection
          sponsor={item.value}
          trackingContext={story && describeSponsoredStory(story)}
        />
      )
    case 'story-topic-section':
      return <StoryTopicSection topics={item.value} />
    case 'story-footer-section':
      return (
        <View flexDirection="column" marginBottom={20}>
          <StoryOrganisationInfoFooter story={item.value} />
        </View>
      )
    case 'running-news-compartment-header':
      if (item.value === PLACEHOLDER) return <Skeleton />
      return (
        <BreakingNewsCompartment
          index={index}
          collection={item.value}
          trackingData={{ context: { card_position: cardPosition } }}
        />
      )
    case 'running-news-content':
      return (
        <RunningNewsCardView
          index={index}
          content={item.value}
          currentRead={item.value.objectID === story?.id}
          trackingData={{
            context: { card_position: cardPosition, object_position: objectPosition },
          }}
        />
      )
    case 'running-news-footer':
      return (
        <CommonCompartmentFooter
          type="running-news"
          slug={item.value.slug}
          title={item.value.title ?? ''}
        />
      )
    case 'comment':
      return <StoryCommentSection total={item.value.total} />
    case 'topics-compartment':
      if (item.value === PLACEHOLDER) return <Skeleton />
      return (
        <TopicsCarouselCompartment topics={item.value} headerTitle="Simak berbagai topik pilihan" />
      )
    case 'channel-stories':
      if (item.value === PLACEHOLDER) return <Skeleton />
      return <ChannelStoriesSectionView {...item.value} {...section} />
    case 'topic':
      if (item.value === PLACEHOLDER) return null
      return <TopicSectionView topic={item.value} {...section} />
    case 'lrvplus':
      if (item.value === PLACEHOLDER || !story) return <Skeleton />
      return (
        <LorvantaPlusSectionView
          collection={item.value}
          currentlyReadStory={story}
          config={fullHeroCard}
          {...section}
        />
      )
    case 'story-deleted-section':
      if (item.value.isAuthorBlocked) return <BlockedView padding={[60, 0, 0, 0]} />
      return <DeletedStoryView story={item.value.story} />
    case 'story-load-more-section':
      return (
        <View paddingTop={20}>
          <LoadMoreView type="END" />
        </View>
      )
    case 'restricted':
      return (
        <AgeRestrictionView
          restrictionType={item.value.restrictionType}
          handleAllowConfirmation={item.value.onConfirm}
        />
      )
    case 'not-found':
      return <NotFoundView />
  }
}

const Skeleton = () => <Placeholder width="100%" ratio={[16, 9]} />

const fullHeroCard = new Set([
  LrvplusHeroCardConfig.SHOW_DESCRIPTION,
  LrvplusHeroCardConfig.SHOW_SUBSCRIBE_BUTTON,
])
