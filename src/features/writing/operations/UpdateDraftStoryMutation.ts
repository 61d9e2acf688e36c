import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { UpdateDraftStory, UpdateDraftStoryVariables } from '@/core/data/types'
import { draftFragment } from './draftFragments'

const mutation = gql`
  mutation updateDraftStory($draft: DraftUpdate!, $isAutoSave: Boolean) {
    UpdateDraftStory(draft: $draft, isAutoSave: $isAutoSave) { ...Draft }
  }
  ${draftFragment}
`

export default class UpdateDraftStoryMutation extends Mutation<
  UpdateDraftStory,
  UpdateDraftStoryVariables
> {
  static mutation = mutation
}
