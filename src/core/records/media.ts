/*
 * Selects an image or other medium; cards read externalURL, and isDisturbingImage checks
 * internalTags.
 */
import { gql } from '@/core/data/gql'

export const mediaFragment = gql`
  fragment Media on Media {
    __typename id title description publicID externalURL awsS3Key height width photographer
    locationName locationLat locationLon mediaType mediaSourceID eventDate internalTags
  }
`
