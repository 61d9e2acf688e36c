/*
 * Declares the query for provinces with their capitals, as a class and a hook. It selects no ids,
 * so a province has to be told apart by its `name`.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindAllProvincesWithCapital,
  FindAllProvincesWithCapitalVariables,
} from '@/core/data/types'

const query = gql`
  query findAllProvincesWithCapital {
    FindAllProvincesWithCapital {
      name displayName
      capital { name displayName }
    }
  }
`

export default class FindAllProvincesWithCapitalQuery extends Query<
  FindAllProvincesWithCapital,
  FindAllProvincesWithCapitalVariables
> {
  static query = query
}

export const useFindAllProvincesWithCapitalQuery = plainHook(FindAllProvincesWithCapitalQuery)
