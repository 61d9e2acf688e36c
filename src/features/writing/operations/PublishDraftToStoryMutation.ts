import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { PublishDraftToStory, PublishDraftToStoryVariables } from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'

const mutation = gql`
  mutation publishDraftToStory($draft: DraftPublish!, $isAgreementChecked: Boolean) {
    PublishDraftToStory(draft: $draft, isAgreementChecked: $isAgreementChecked) { ...StoryMini }
  }
  ${storyMiniFragment}
`

export default class PublishDraftToStoryMutation extends Mutation<
  PublishDraftToStory,
  PublishDraftToStoryVariables
> {
  static mutation = mutation
}

export const usePublishDraftToStoryMutation = mutationHook(PublishDraftToStoryMutation)
