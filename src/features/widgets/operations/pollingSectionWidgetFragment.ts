import { gql } from '@/core/data/gql'
import { widgetFragment } from '@/core/records/widget'

export const pollingSectionWidgetFragment = gql`
  fragment PollingSectionWidget on PollingSectionWidget {
    __typename
    widget { ...Widget }
  }
  ${widgetFragment}
`
