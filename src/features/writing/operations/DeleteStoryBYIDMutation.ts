import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type {
  DeleteStoryBYIDMutation as Deleted,
  DeleteStoryBYIDMutationVariables as Variables,
} from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'

const mutation = gql`
  mutation deleteStoryBYIDMutation($storyID: ID!) {
    DeleteStoryByID(objectID: $storyID) { ...StoryMini }
  }
  ${storyMiniFragment}
`

export default class DeleteStoryBYIDMutation extends Mutation<Deleted, Variables> {
  static mutation = mutation
}
