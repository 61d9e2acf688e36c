import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindPollingSectionWidgetByID,
  FindPollingSectionWidgetByIDVariables,
} from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'

const query = gql`
  query FindPollingSectionWidgetByID($id: ID!) {
    FindChannelWidgetByID(id: $id) {
      __typename widgetType
      channelWidgetDetail {
        widgetDetail {
          __typename
          ... on PollingSectionWidget {
            stories { ...StoryMini }
          }
        }
      }
    }
  }
  ${storyMiniFragment}
`

export default class FindPollingSectionWidgetByIDQuery extends Query<
  FindPollingSectionWidgetByID,
  FindPollingSectionWidgetByIDVariables
> {
  static query = query
}

export const useFindPollingSectionWidgetByIDQuery = plainHook(FindPollingSectionWidgetByIDQuery)
