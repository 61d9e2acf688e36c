import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { lazyHook, plainHook } from '@/core/data/queryHooks'
import type { FindAudioStoryByID, FindAudioStoryByIDVariables } from '@/core/data/types'
import { audioStoryFragment } from './audioStory'

const query = gql`
  query FindAudioStoryByID($id: ID!) {
    FindAudioStoryByID(id: $id) {
      ...AudioStory
      prevAudioStory { ...AudioStory }
      nextAudioStory { ...AudioStory }
    }
  }
  ${audioStoryFragment}
`

export default class FindAudioStoryByIDQuery extends Query<
  FindAudioStoryByID,
  FindAudioStoryByIDVariables
> {
  static query = query
}

export const useFindAudioStoryByIDQuery = plainHook(FindAudioStoryByIDQuery)

/** Not used by the app itself. */
export const useLazyFindAudioStoryByIDQuery = lazyHook(FindAudioStoryByIDQuery)
