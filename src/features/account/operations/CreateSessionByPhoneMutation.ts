import { gql } from '@/core/data/gql'
import { Mutation } from '@/core/data/Mutation'
import { mutationHook } from '@/core/data/queryHooks'
import type { CreateSessionByPhone, CreateSessionByPhoneVariables } from '@/core/data/types'

const mutation = gql`
  mutation createSessionByPhone($phone: String!, $token: String!, $userID: ID!) {
    CreateSessionByPhone(
      input: { appID: 10001, phone: $phone, token: $token, userID: $userID }
    ) {
      __typename id appID accessToken refreshToken accessTokenExpiredAt refreshTokenExpiredAt
    }
  }
`

export default class CreateSessionByPhoneMutation extends Mutation<
  CreateSessionByPhone,
  CreateSessionByPhoneVariables
> {
  static mutation = mutation
}

export const useCreateSessionByPhoneMutation = mutationHook(CreateSessionByPhoneMutation)
