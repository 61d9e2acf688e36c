import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { mergingHook } from '@/core/data/queryHooks'
import type { FindTopicBySlug, FindTopicBySlugVariables } from '@/core/data/types'
import { mediaFragment } from './media'
import { storyMiniFragment } from './story'
import { miniSummaryFragment, summaryFragment } from './summary'
import { topicFragment } from './topic'
import { socialMediaWidgetFragment } from './widget'

const premiumTopicAttributesFragment = gql`
  fragment PremiumTopicAttributes on PremiumTopicAttributes {
    primaryColor secondaryColor tertiaryColor fontColor enableLinks enablePinnedStories
    enableGalleryStories enablePollingStories enableVideoStories enableSocialMediaWidget showLogo
    showTitle
    links { id title path }
    logoMedia { ...Media }
    pinnedStories { ...StoryMini }
    galleryStories { ...StoryMini }
    pollingStories { ...StoryMini }
    socialMediaWidget { ...SocialMediaWidget }
  }
  ${storyMiniFragment}
  ${mediaFragment}
  ${socialMediaWidgetFragment}
`

const query = gql`
  query findTopicBySlug($slug: String!) {
    FindTopicBySlug(slug: $slug) {
      ...Topic
      premiumAttributes { ...PremiumTopicAttributes }
      publishedSummary { ...MiniSummary }
      briefSummary { ...Summary }
      overviewSummary { ...Summary }
    }
  }
  ${topicFragment}
  ${premiumTopicAttributesFragment}
  ${miniSummaryFragment}
  ${summaryFragment}
`

export default class FindTopicBySlugQuery extends Query<FindTopicBySlug, FindTopicBySlugVariables> {
  static query = query
}

export const useFindTopicBySlugQuery = mergingHook(FindTopicBySlugQuery)
