import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  CreateStoryPublicationSubmission,
  CreateStoryPublicationSubmissionVariables,
} from '@/core/data/types'
import { storyPublicationSubmissionFragment } from './draftFragments'

const mutation = gql`
  mutation createStoryPublicationSubmission($draftID: ID!, $isAgreementChecked: Boolean) {
    CreateStoryPublicationSubmission(
      draftStoryID: $draftID, isAgreementChecked: $isAgreementChecked
    ) { ...StoryPublicationSubmission }
  }
  ${storyPublicationSubmissionFragment}
`

export default class CreateStoryPublicationSubmissionMutation extends Mutation<
  CreateStoryPublicationSubmission,
  CreateStoryPublicationSubmissionVariables
> {
  static mutation = mutation
}

export const useCreateStoryPublicationSubmissionMutation = mutationHook(
  CreateStoryPublicationSubmissionMutation,
)
