import { gql } from '@/core/data/gql'

export const widgetFragment = gql`
  fragment Widget on Widget {
    __typename id type title authorizedChannelIDs createdAt updatedAt
  }
`

export const SocialMediaPostFragment = gql`
  fragment SocialMediaPost on SocialMediaPost {
    __typename
    ... on InstagramPost {
      id
      thumbnailImage { externalURL }
      mediaType likeCount commentCount publishedAt caption permalink
    }
  }
`

export const socialMediaWidgetFragment = gql`
  fragment SocialMediaWidget on SocialMediaWidget {
    platformType
    posts { ...SocialMediaPost }
  }
  ${SocialMediaPostFragment}
`
