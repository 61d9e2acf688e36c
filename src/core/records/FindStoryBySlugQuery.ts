import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { plainHook } from '@/core/data/queryHooks'
import type {
  FindStoryBySlug,
  FindStoryBySlugVariables,
  FindStorySimpleBySlug,
  FindStorySimpleBySlugVariables,
} from '@/core/data/types'
import { storyFragment, storySimpleFragment } from './story'

const query = gql`
  query findStoryBySlug($slug: String!) {
    FindStoryBySlug(slug: $slug) @connection(key: "FindStoryBySlug", filter: ["slug"]) {
      ...Story
    }
  }
  ${storyFragment}
`

const simpleQuery = gql`
  query findStorySimpleBySlug($slug: String!) {
    FindStoryBySlug(slug: $slug) { ...StorySimple }
  }
  ${storySimpleFragment}
`

export default class FindStoryBySlugQuery extends Query<FindStoryBySlug, FindStoryBySlugVariables> {
  static query = query
  static simpleQuery = simpleQuery
}

export const useFindStoryBySlugQuery = plainHook(FindStoryBySlugQuery)

export const useFindStorySimpleBySlugQuery = plainHook<
  FindStorySimpleBySlug,
  FindStorySimpleBySlugVariables
>({ query: simpleQuery })
