import type { ReactNode } from 'react'
import { StoryPollingView } from '@/features/home/reimagined/cards/StoryPollingView'
import { LrvplusHeroCardConfig } from '@/features/home/reimagined/sections/LrvplusHeroCardConfig'
import { BlockedView } from '@/features/profile/BlockedView'
import { SpaceBelow } from '@/features/story/render/SpaceBelow'
import { NodeIndexView } from '@/features/story/render/uikit2/NodeIndexView'
import { PLACEHOLDER } from '@/shell/SectionItem'
import { ServerDown } from '@/shell/ServerDown'
import { Text, View } from '@/uikit2'
import { AgeRestrictionView } from '../AgeRestrictionView'
import { DeletedStoryView } from '../DeletedStoryView'
import { getSponsorTrackingContext } from '../getSponsorTrackingContext'
import { StoryOrganisationInfoFooter } from '../StoryOrganisationInfoFooter'
import { StorySponsorSection } from '../StorySponsorSection'
import { useStoryViewContext } from '../StoryViewContext'
import type { StorySectionItem } from './composeStorySections'
import { LorvantaPlusSectionView } from './LorvantaPlusSectionView'
import { RelatedSectionView, SectionSkeleton } from './RelatedSectionView'
import { StoryAuthorView } from './StoryAuthorView'
import { StoryHeaderView } from './StoryHeaderView'
import { StoryTopicSection } from './StoryTopicSection'
import { SummaryDetailCompartment } from './SummaryDetailCompartment'

interface Props {
  item: StorySectionItem
  /** The section's index in the list. */
  index: number
}

export function StorySectionView({ item, index }: Props) {
  const { useTopCoverMedia } = useStoryViewContext()
  const section = <Section item={item} index={index} />
  return isInset(item, useTopCoverMedia) ? <View paddingX={20}>{section}</View> : section
}

const insetSections = ['restricted', 'comment']

/** Pictures, covers and sections with related content are as wide as the screen. */
function isInset(
  { type, isSlateBlock }: Pick<StorySectionItem, 'type' | 'isSlateBlock'>,
  hasCover: boolean,
) {
  if (isSlateBlock) return type !== 'figure'
  if (type === 'story-header-section') return !hasCover
  return type.startsWith('story') || insetSections.includes(type)
}

function Section({ item, index }: Props): ReactNode {
  const { story, refetch } = useStoryViewContext()
  if (item.isSlateBlock) {
    return (
      <SpaceBelow size={20}>
        <NodeIndexView index={index}>{item.node}</NodeIndexView>
      </SpaceBelow>
    )
  }

  const { cardPosition = 1 } = item.position ?? {}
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
      return <StoryPollingView polling={item.value} />
    case 'story-sponsor-section':
      return (
        <StorySponsorSection
          sponsor={item.value}
          trackingContext={story && getSponsorTrackingContext(story)}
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
    case 'lrvplus':
      if (item.value === PLACEHOLDER || !story) return <SectionSkeleton />
      return (
        <LorvantaPlusSectionView
          collection={item.value}
          currentlyReadStory={story}
          config={fullHeroCard}
          {...section}
        />
      )
    case 'story-deleted-section':
      if (item.value.isAuthorBlocked) return <BlockedView />
      return <DeletedStoryView story={item.value.story} />
    case 'story-unreadable-section':
      return <ServerDown onRetry={refetch} />
    case 'restricted':
      return (
        <AgeRestrictionView
          restrictionType={item.value.restrictionType}
          handleAllowConfirmation={item.value.onConfirm}
        />
      )
    default:
      return <RelatedSectionView item={item} index={index} story={story} />
  }
}

const fullHeroCard = new Set([
  LrvplusHeroCardConfig.SHOW_DESCRIPTION,
  LrvplusHeroCardConfig.SHOW_SUBSCRIBE_BUTTON,
])
