import type { CommentObjectType } from '@/core/data/schemaTypes'
import type {
  CompactComment,
  GetNewCreatedChildrenComment,
  GetNewCreatedParentComment,
  GetRetriedNewCommentLoading,
  StoryStatistic,
} from '@/core/data/types'
import { storyStatisticFragment } from '@/core/records/story'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { compactCommentFragment } from './operations/commentFragments'
import GetNewCreatedChildrenCommentQuery from './operations/GetNewCreatedChildrenCommentQuery'
import GetNewCreatedParentCommentQuery from './operations/GetNewCreatedParentCommentQuery'
import GetRetriedNewCommentLoadingQuery from './operations/GetRetriedNewCommentLoadingQuery'
import { updateCacheComment } from './updateCacheComment'

const comment = (id: string, parentID?: string, replies = 0) =>
  completeRecord<CompactComment>(compactCommentFragment, {
    id,
    parentID,
    recentChildren: { __typename: 'CommentCursor', cursorInfo: { count: replies } },
  })
const parentOf = (id: string) => ({
  id: `Comment:${id}`,
  fragment: compactCommentFragment,
  fragmentName: 'CompactComment',
})
const statistic = { id: 'StoryStatistic:s1:STORY', fragment: storyStatisticFragment }

function open() {
  const { client } = mockClient({})
  const create = (created: CompactComment | null) =>
    updateCacheComment({
      client,
      comment: created,
      storyID: 's1',
      storyType: 'STORY' satisfies CommentObjectType,
    })
  const own = (storyID = 's1') =>
    client
      .readQuery<GetNewCreatedParentComment>({
        query: GetNewCreatedParentCommentQuery.query,
        variables: { storyID },
      })
      ?.GetNewCreatedParentComment.map(({ id }) => id)
  return { client, create, own }
}

test('new comments come first, and increase the story’s count', () => {
  const { client, create, own } = open()
  const story = { storyID: 's1', storyType: 'STORY', commentCount: 7 }
  client.writeFragment({
    ...statistic,
    data: completeRecord<object>(storyStatisticFragment, story),
  })
  create(comment('c1'))
  create(comment('c2'))
  expect(own()).toEqual(['c2', 'c1'])
  expect(own('s2')).toEqual([])
  expect(client.readFragment<StoryStatistic>(statistic)?.commentCount).toBe(9)
})

test.each([
  [3, 4],
  [0, 0],
])('a reply under a comment with %d replies leaves it with %d', (before, after) => {
  const { client, create, own } = open()
  client.writeFragment({ ...parentOf('c1'), data: comment('c1', undefined, before) })
  create(comment('c2', 'c1'))
  const parent = client.readFragment<CompactComment>(parentOf('c1'))
  expect(parent?.recentChildren?.cursorInfo.count).toBe(after)
  const repliesTo = (parentID: string) =>
    client
      .readQuery<GetNewCreatedChildrenComment>({
        query: GetNewCreatedChildrenCommentQuery.query,
        variables: { parentID },
      })
      ?.GetNewCreatedChildrenComment.map(({ id }) => id)
  expect(repliesTo('c1')).toEqual(['c2'])
  expect(repliesTo('c3')).toEqual([])
  expect(own()).toEqual([])
})

test('a response without a comment only ends the sending state', () => {
  const { client, create, own } = open()
  const loading = { query: GetRetriedNewCommentLoadingQuery.query, variables: { storyID: 's1' } }
  client.writeQuery({ ...loading, data: { GetRetriedNewCommentLoading: true } })
  create(null)
  expect(client.readQuery<GetRetriedNewCommentLoading>(loading)).toEqual({
    GetRetriedNewCommentLoading: false,
  })
  expect(own()).toEqual([])
})
