import { gql } from '@/core/data/gql'
import { Query } from '@/core/data/Query'
import { defaultingHook } from '@/core/data/queryHooks'
import type { FindVideoStoryByID, FindVideoStoryByIDVariables } from '@/core/data/types'
import { videoStoryFragment } from '@/core/records/video'

const query = gql`
  query FindVideoStoryByID($id: ID!) {
    FindVideoStoryByID(id: $id) { ...VideoStory }
  }
  ${videoStoryFragment}
`

export default class FindVideoStoryByIDQuery extends Query<
  FindVideoStoryByID,
  FindVideoStoryByIDVariables
> {
  static query = query
}

export const useFindVideoStoryByIDQuery = defaultingHook(FindVideoStoryByIDQuery)
