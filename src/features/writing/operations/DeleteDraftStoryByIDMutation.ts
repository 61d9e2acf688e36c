import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type {
  DeleteDraftStoryByIDMutation as Deleted,
  DeleteDraftStoryByIDMutationVariables as Variables,
} from '@/core/data/types'

const mutation = gql`
  mutation deleteDraftStoryByIDMutation($draftID: ID!) {
    DeleteDraftStoryByID(draftID: $draftID) { id }
  }
`

export default class DeleteDraftStoryByIDMutation extends Mutation<Deleted, Variables> {
  static mutation = mutation
}

export const useDeleteDraftStoryByIDMutation = mutationHook(DeleteDraftStoryByIDMutation)
