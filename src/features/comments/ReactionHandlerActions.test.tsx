import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import type { LikeObjectType } from '@/core/data/schemaTypes'
import type {
  Comment,
  FindCurrentUser,
  IsCurrentUserLikeObjectIDAndObjectType,
  StoryStatistic,
} from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { storyStatisticFragment } from '@/core/records/story'
import IsCurrentUserLikeObjectIDAndObjectTypeQuery from '@/features/home/operations/IsCurrentUserLikeObjectIDAndObjectTypeQuery'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { compactCommentFragment } from './operations/commentFragments'
import { ReactionHandlerActions } from './ReactionHandlerActions'
import { writeLike } from './writeLike'

const reader = (status: string) => ({
  FindCurrentUser: {
    __typename: 'User',
    id: 'u1',
    userTermsAndConditionsAgreement: {
      __typename: 'UserTermsAndConditionsAgreement',
      id: 'a1',
      status,
    },
  },
})

function renderButton(
  user: object,
  isLiked: boolean,
  objectType: LikeObjectType = 'STORY',
  likeCount = 5,
  failure?: Error,
) {
  const server = mockClient({
    findCurrentUser: user,
    isCurrentUserLikeObjectIDAndObjectType: { IsCurrentUserLikeObjectIDAndObjectType: isLiked },
    createLike: failure ?? { CreateLike: { __typename: 'Like', id: 'l1' } },
    unlike: failure ?? { Unlike: { __typename: 'Like', id: 'l1' } },
  })
  const button = (count: number) => (
    <ApolloProvider client={server.client}>
      <ReactionHandlerActions objectID="1" objectType={objectType} likeCount={count}>
        {(flag, shown, like, unlike) => (
          <Pressable onPress={flag ? unlike : like}>
            <Text>{`${flag ? 'disukai' : 'suka'} ${shown}`}</Text>
          </Pressable>
        )}
      </ReactionHandlerActions>
    </ApolloProvider>
  )
  const { rerender } = render(button(likeCount))
  return { ...server, changeCount: (count: number) => rerender(button(count)) }
}

const statistic = { id: 'StoryStatistic:1:STORY', fragment: storyStatisticFragment }

test('a like is shown at once, also on other screens, and isn’t undone by its own cache update', async () => {
  const { cache, sent, changeCount } = renderButton(reader('AGREED'), false)
  cache.writeFragment<StoryStatistic>({
    ...statistic,
    data: completeRecord(storyStatisticFragment, {
      storyID: '1',
      storyType: 'STORY',
      likeCount: 5,
    }),
  })
  fireEvent.press(await screen.findByText('suka 5'))
  expect(await screen.findByText('disukai 6')).toBeTruthy()
  await waitFor(() => expect(cache.readFragment<StoryStatistic>(statistic)?.likeCount).toBe(6))
  expect(sent.at(-1)).toMatchObject({
    name: 'createLike',
    variables: { like: { objectID: '1', objectType: 'STORY' } },
    context: { debounceKey: '1-like' },
  })

  changeCount(6)
  expect(screen.getByText('disukai 6')).toBeTruthy()
  changeCount(40)
  expect(screen.getByText('disukai 40')).toBeTruthy()
  act(() => writeLike(cache, { objectID: '1', objectType: 'STORY' }, { flag: false, count: 39 }))
  expect(await screen.findByText('suka 40')).toBeTruthy()
})

test.each([
  [false, 'disukai 6', ['createLike']],
  [true, 'disukai 5', []],
])('a tap before the like flag (%s) has loaded sends a like if there is none', async (...row) => {
  const [isLiked, shown, mutations] = row
  const { sent } = renderButton(reader('AGREED'), isLiked)
  fireEvent.press(screen.getByText('suka 5'))
  expect(await screen.findByText(shown)).toBeTruthy()
  expect(sent.flatMap(({ name }) => (/like$/i.test(name) ? name : []))).toEqual(mutations)
})

test.each([
  ['signed out', { FindCurrentUser: null }],
  ['without the terms agreed', reader('PENDING')],
])('%s the button doesn’t change, but the like is sent', async (_who, user) => {
  const { sent } = renderButton(user, false)
  fireEvent.press(await screen.findByText('suka 5'))
  await waitFor(() => expect(sent.at(-1)?.name).toBe('createLike'))
  expect(screen.getByText('suka 5')).toBeTruthy()
})

test('a like of a guest doesn’t hide the earlier like of the user who logs in next', async () => {
  const { client, sent } = renderButton({ FindCurrentUser: null }, true)
  fireEvent.press(await screen.findByText('suka 5'))
  await waitFor(() => expect(sent.at(-1)?.name).toBe('createLike'))
  await act(() => new Promise(requestAnimationFrame))
  const data = completeRecord<FindCurrentUser>(FindCurrentUserQuery.query, reader('AGREED'))
  act(() => void client.writeQuery({ query: FindCurrentUserQuery.query, data }))
  expect(await screen.findByText('disukai 5')).toBeTruthy()
})

test('an unlike needs no agreement to the terms, keeps the count at 0, and updates the cached comment', async () => {
  const { cache } = renderButton(reader('PENDING'), true, 'COMMENT', 0)
  const comment = {
    id: 'Comment:1',
    fragment: compactCommentFragment,
    fragmentName: 'CompactComment',
  }
  const stats = { __typename: 'CommentStats', likeCount: 3 }
  cache.writeFragment({
    ...comment,
    data: completeRecord<Comment>(compactCommentFragment, { id: '1', stats }),
  })
  fireEvent.press(await screen.findByText('disukai 0'))
  expect(await screen.findByText('suka 0')).toBeTruthy()
  await waitFor(() => expect(cache.readFragment<Comment>(comment)?.stats?.likeCount).toBe(0))
})

test.each([
  [1, 'suka 5', 'Internal: boom', 'suka 5'],
  [2, 'suka 5', 'Internal: boom', 'suka 5'],
  [1, 'suka 5', 'rpc error: code = Internal desc = data exist', 'disukai 6'],
  [1, 'disukai 5', 'Internal: boom', 'disukai 5'],
  [1, 'disukai 5', 'NotFound: like not found', 'suka 4'],
])('after %i quick tap(s) on "%s" and the error "%s" the button shows "%s"', async (...row) => {
  const [taps, before, message, shown] = row
  const isLiked = before.startsWith('disukai')
  const { cache } = renderButton(reader('AGREED'), isLiked, 'STORY', 5, new Error(message))
  const flag = () =>
    cache.readQuery<IsCurrentUserLikeObjectIDAndObjectType>({
      query: IsCurrentUserLikeObjectIDAndObjectTypeQuery.query,
      variables: { objectID: '1', objectType: 'STORY' },
    })?.IsCurrentUserLikeObjectIDAndObjectType
  const button = await screen.findByText(before)
  act(() => {
    for (let tap = 0; tap < taps; tap++) fireEvent.press(button)
  })
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(screen.getByText(shown)).toBeTruthy()
  expect(flag()).toBe(shown.startsWith('disukai'))
})
