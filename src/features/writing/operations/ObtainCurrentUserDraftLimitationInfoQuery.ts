import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { lazyHook, plainHook } from '@/core/data/queryHooks'
import type {
  ObtainCurrentUserDraftLimitationInfo,
  ObtainCurrentUserDraftLimitationInfoVariables,
} from '@/core/data/types'

const query = gql`
  query ObtainCurrentUserDraftLimitationInfo {
    ObtainCurrentUserDraftLimitationInfo { currentDraftCount draftLimitSize status }
  }
`

export default class ObtainCurrentUserDraftLimitationInfoQuery extends Query<
  ObtainCurrentUserDraftLimitationInfo,
  ObtainCurrentUserDraftLimitationInfoVariables
> {
  static query = query
}

export const useObtainCurrentUserDraftLimitationInfoQuery = plainHook(
  ObtainCurrentUserDraftLimitationInfoQuery,
)

export const useLazyObtainCurrentUserDraftLimitationInfoQuery = lazyHook(
  ObtainCurrentUserDraftLimitationInfoQuery,
)
