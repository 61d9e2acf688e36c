import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindPollingSectionWidgetByChannelID,
  FindPollingSectionWidgetByChannelIDVariables,
} from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'
import { pollingSectionWidgetFragment } from '@/features/widgets/operations/pollingSectionWidgetFragment'

const query = gql`
  query FindPollingSectionWidgetByChannelID($id: ID!) {
    FindPollingSectionWidgetByChannelID(id: $id) {
      ...PollingSectionWidget
      stories { ...StoryMini }
    }
  }
  ${pollingSectionWidgetFragment}
  ${storyMiniFragment}
`

export default class FindPollingSectionWidgetByChannelIDQuery extends Query<
  FindPollingSectionWidgetByChannelID,
  FindPollingSectionWidgetByChannelIDVariables
> {
  static query = query
}

export const useFindPollingSectionWidgetByChannelIDQuery = plainHook(
  FindPollingSectionWidgetByChannelIDQuery,
)
