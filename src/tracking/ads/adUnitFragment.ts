import { gql } from '@/core/data/gql'

export const adUnitFragment = gql`
  fragment AdUnit on AdUnit {
    __typename id externalID name scheduleType startsAt endsAt position
  }
`
