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
  const attributes = topic.premiumAttributes
  if (!topic.isPremium || !attributes) return []
  const accent = attributes.tertiaryColor ?? undefined
  const stories = (type: SectionType, cardIndex: number, list: typeof attributes.pinnedStories) => (
    <PremiumTopicGalleryStories
      sectionType={type}
      cardIndex={cardIndex}
      stories={list ?? []}
      headingAccentColor={accent}
    />
  )
  const posts = (attributes.enableSocialMediaWidget && attributes.socialMediaWidget?.posts) || []

  const sections = {
    'header-topic-premium': <PremiumTopicHeader topic={topic} premiumAttributes={attributes} />,
    'pinned-stories':
      attributes.enablePinnedStories && stories(SectionType.PINNED, 1, attributes.pinnedStories),
    'VideoStory-premium': attributes.enableVideoStories && (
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
      attributes.enableGalleryStories && stories(SectionType.GALLERY, 3, attributes.galleryStories),
    'polling-stories':
      attributes.enablePollingStories && stories(SectionType.POLLING, 4, attributes.pollingStories),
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
