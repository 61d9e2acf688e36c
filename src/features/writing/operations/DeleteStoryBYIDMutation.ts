import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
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

export const useDeleteStoryBYIDMutation = mutationHook(DeleteStoryBYIDMutation)
