import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { CreateDraftStoryV2, CreateDraftStoryV2Variables } from '@/core/data/types'
import { simpleDraftFragment } from './draftFragments'

const mutation = gql`
  mutation createDraftStoryV2($draft: DraftInput!) {
    CreateDraftStoryV2(draft: $draft) { ...SimpleDraft }
  }
  ${simpleDraftFragment}
`

export default class CreateDraftStoryV2Mutation extends Mutation<
  CreateDraftStoryV2,
  CreateDraftStoryV2Variables
> {
  static mutation = mutation
}

export const useCreateDraftStoryV2Mutation = mutationHook(CreateDraftStoryV2Mutation)
