import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import type {
  FindAllProvincesWithMostStories,
  FindAllProvincesWithMostStoriesVariables,
} from '@/core/data/types'

const query = gql`
  query findAllProvincesWithMostStories($size: Int = 5) {
    FindAllProvincesWithMostStories(size: $size) { id name display_name }
  }
`

export default class FindAllProvincesWithMostStoriesQuery extends Query<
  FindAllProvincesWithMostStories,
  FindAllProvincesWithMostStoriesVariables
> {
  static query = query
}
