import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { CreateDraftFromStoryID, CreateDraftFromStoryIDVariables } from '@/core/data/types'
import { draftFragment } from './draftFragments'

const mutation = gql`
  mutation createDraftFromStoryID($storyID: ID!) {
    CreateDraftFromStoryID(storyID: $storyID) { ...Draft }
  }
  ${draftFragment}
`

export default class CreateDraftFromStoryIDMutation extends Mutation<
  CreateDraftFromStoryID,
  CreateDraftFromStoryIDVariables
> {
  static mutation = mutation
}

export const useCreateDraftFromStoryIDMutation = mutationHook(CreateDraftFromStoryIDMutation)
