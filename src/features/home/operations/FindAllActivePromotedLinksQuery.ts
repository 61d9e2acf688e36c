import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllActivePromotedLinks,
  FindAllActivePromotedLinksVariables,
} from '@/core/data/types'
import { promotedLinkFragment } from '@/core/records/promotedLink'

const query = gql`
  query findAllActivePromotedLinks {
    FindAllActivePromotedLinks { ...PromotedLink }
  }
  ${promotedLinkFragment}
`

export default class FindAllActivePromotedLinksQuery extends Query<
  FindAllActivePromotedLinks,
  FindAllActivePromotedLinksVariables
> {
  static query = query
  static defaultContext = { persistedQuery: true, cacheTtl: 60 }
}
