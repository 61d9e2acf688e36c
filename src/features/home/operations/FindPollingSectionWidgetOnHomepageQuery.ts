import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindPollingSectionWidgetOnHomepage,
  FindPollingSectionWidgetOnHomepageVariables,
} from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'
import { pollingSectionWidgetFragment } from '@/features/widgets/operations/pollingSectionWidgetFragment'

const query = gql`
  query FindPollingSectionWidgetOnHomepage {
    FindPollingSectionWidgetOnHomepage {
      ...PollingSectionWidget
      stories { ...StoryMini }
    }
  }
  ${pollingSectionWidgetFragment}
  ${storyMiniFragment}
`

export default class FindPollingSectionWidgetOnHomepageQuery extends Query<
  FindPollingSectionWidgetOnHomepage,
  FindPollingSectionWidgetOnHomepageVariables
> {
  static query = query
}

export const useFindPollingSectionWidgetOnHomepageQuery = plainHook(
  FindPollingSectionWidgetOnHomepageQuery,
)
