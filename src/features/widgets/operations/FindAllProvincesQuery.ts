/*
 * Declares the query for the list of provinces, which takes no variables and isn't paged.
 */
import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type { FindAllProvinces, FindAllProvincesVariables } from '@/core/data/types'

const query = gql`
  query findAllProvinces {
    FindAllProvinces { id name display_name }
  }
`

export default class FindAllProvincesQuery extends Query<
  FindAllProvinces,
  FindAllProvincesVariables
> {
  static query = query
}
