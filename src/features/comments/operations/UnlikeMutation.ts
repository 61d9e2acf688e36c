import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { Unlike, UnlikeVariables } from '@/core/data/types'

const mutation = gql`
  mutation unlike($like: LikeInput!) {
    Unlike(like: $like) { id }
  }
`

export default class UnlikeMutation extends Mutation<Unlike, UnlikeVariables> {
  static mutation = mutation
}

export const useUnlikeMutation = mutationHook(UnlikeMutation)
