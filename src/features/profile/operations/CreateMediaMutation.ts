import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import type { CreateMedia, CreateMediaVariables } from '@/core/data/types'
import { mediaFragment } from '@/core/records/media'

const mutation = gql`
  mutation createMedia($media: MediaInput!) {
    CreateMedia(media: $media) { ...Media }
  }
  ${mediaFragment}
`

export default class CreateMediaMutation extends Mutation<CreateMedia, CreateMediaVariables> {
  static mutation = mutation
}
