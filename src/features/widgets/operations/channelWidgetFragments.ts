import { gql } from '@/core/data/gql'
import { cursorInfoFragment } from '@/core/records/cursorInfo'
import { videoWidgetFragment } from '@/core/records/video'
import { pollingSectionWidgetFragment } from './pollingSectionWidgetFragment'

export const channelWidgetDetailFragment = gql`
  fragment ChannelWidgetDetail on ChannelWidgetDetail {
    __typename id channelID
    widgetDetail {
      ... on VideoWidget { ...VideoWidget }
      ... on PollingSectionWidget { ...PollingSectionWidget }
    }
    startsAt endsAt scheduleType
  }
  ${videoWidgetFragment}
  ${pollingSectionWidgetFragment}
`

export const channelWidgetFragment = gql`
  fragment ChannelWidget on ChannelWidget {
    __typename widgetType
    channelWidgetDetail { ...ChannelWidgetDetail }
  }
  ${channelWidgetDetailFragment}
`

export const channelWidgetsCursorFragment = gql`
  fragment ChannelWidgetsCursor on ChannelWidgetsCursor {
    edges { ...ChannelWidget }
    cursorInfo { ...CursorInfo }
  }
  ${channelWidgetFragment}
  ${cursorInfoFragment}
`
