import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { CreateLike, CreateLikeVariables } from '@/core/data/types'

const mutation = gql`
  mutation createLike($like: LikeInput!) {
    CreateLike(like: $like) { id }
  }
`

export default class CreateLikeMutation extends Mutation<CreateLike, CreateLikeVariables> {
  static mutation = mutation
}

export const useCreateLikeMutation = mutationHook(CreateLikeMutation)
