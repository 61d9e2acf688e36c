import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  ObtainCurrentUserPublicationSubmissionLimitationInfo,
  ObtainCurrentUserPublicationSubmissionLimitationInfoVariables,
} from '@/core/data/types'

const query = gql`
  query ObtainCurrentUserPublicationSubmissionLimitationInfo {
    ObtainCurrentUserPublicationSubmissionLimitationInfo { currentPendingReviewSubmissionCount pendingReviewSubmissionLimit status }
  }
`

export default class ObtainCurrentUserPublicationSubmissionLimitationInfoQuery extends Query<
  ObtainCurrentUserPublicationSubmissionLimitationInfo,
  ObtainCurrentUserPublicationSubmissionLimitationInfoVariables
> {
  static query = query
}
