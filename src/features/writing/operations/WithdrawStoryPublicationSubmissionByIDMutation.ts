import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  WithdrawStoryPublicationSubmissionByID,
  WithdrawStoryPublicationSubmissionByIDVariables,
} from '@/core/data/types'
import { storyPublicationSubmissionFragment } from './draftFragments'

const mutation = gql`
  mutation withdrawStoryPublicationSubmissionByID($id: ID!) {
    WithdrawStoryPublicationSubmissionByID(id: $id) { ...StoryPublicationSubmission }
  }
  ${storyPublicationSubmissionFragment}
`

export default class WithdrawStoryPublicationSubmissionByIDMutation extends Mutation<
  WithdrawStoryPublicationSubmissionByID,
  WithdrawStoryPublicationSubmissionByIDVariables
> {
  static mutation = mutation
}

export const useWithdrawStoryPublicationSubmissionByIDMutation = mutationHook(
  WithdrawStoryPublicationSubmissionByIDMutation,
)
