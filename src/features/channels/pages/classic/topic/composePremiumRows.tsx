import type { ReactNode } from 'react'
import type { InjectedElement } from '@/features/feed/mergeFeedRows'
import { HorizontalVideoListView } from '@/features/media/classic/video/HorizontalVideoListView'
import { Heading, Separator, View } from '@/uikit'
import { PremiumTopicGalleryStories, SectionType } from './PremiumTopicGalleryStories'
import { PremiumTopicHeader } from './PremiumTopicHeader'
import { SocmedCardHorizontal } from './SocmedCardHorizontal'
import type { TopicRecord } from './TopicRecord'

/**
 * The rows above a premium topic's stories. A disabled section is an empty row, because tracking events contain the
 * rows' indexes.
 */
export function composePremiumRows(topic: TopicRecord): InjectedElement[] {
  const look = topic.premiumAttributes
  if (!topic.isPremium || !look) return []
  const accent = look.tertiaryColor ?? undefined
  const stories = (type: SectionType, cardIndex: number, list: typeof look.pinnedStories) => (
    <PremiumTopicGalleryStories
      sectionType={type}
      cardIndex={cardIndex}
      stories={list ?? []}
      headingAccentColor={accent}
    />
  )
  const posts = (look.enableSocialMediaWidget && look.socialMediaWidget?.posts) || []

  const sections = {
    'header-topic-premium': <PremiumTopicHeader topic={topic} premiumAttributes={look} />,
    'pinned-stories':
      look.enablePinnedStories && stories(SectionType.PINNED, 1, look.pinnedStories),
    'VideoStory-premium': look.enableVideoStories && (
      <HorizontalVideoListView
        topicSlug={topic.slug}
        headingPadding={12}
        disableLoadMore
        placementIndex={2}
        cardPositionIndex={2}
        thresholdSize={5}
        headingAccentColor={accent}
      />
    ),
    'gallery-stories':
      look.enableGalleryStories && stories(SectionType.GALLERY, 3, look.galleryStories),
    'polling-stories':
      look.enablePollingStories && stories(SectionType.POLLING, 4, look.pollingStories),
    'socmed-widget-card': (
      <View paddingY={16}>
        {posts.length > 2 && (
          <SocmedCardHorizontal posts={posts} cardPositionIndex={5} headingAccentColor={accent} />
        )}
      </View>
    ),
    'feed-heading': (
      <View paddingX={12}>
        <Heading hexColor={accent}>Konten Terbaru</Heading>
        <Separator />
      </View>
    ),
  }
  return Object.entries(sections).map(([type, section], position) => [
    position,
    <Row key={type} flashListItemType={type}>
      {section}
    </Row>,
  ])
}

const Row = ({ children }: { flashListItemType: string; children: ReactNode }) => (
  <View>{children}</View>
)
