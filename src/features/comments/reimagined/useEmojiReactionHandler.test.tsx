import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { answeringClient } from '@/testing/answeringClient'
import { ReactionTypesProvider } from '../ReactionTypesProvider'
import { clearReactions } from './clearReactions'
import { useEmojiReactionHandler } from './useEmojiReactionHandler'

const story = { objectID: '1', objectType: 'STORY' } as const

function Reactions() {
  const { userReaction, reactions, total, toggleReaction } = useEmojiReactionHandler(story)
  const shown = Object.entries(reactions).map(
    ([type, { count, emoji }]) => `${emoji}${type} ${count}`,
  )
  return (
    <>
      <Text>{[`${total} reaksi`, userReaction ?? 'belum', ...shown].join(', ')}</Text>
      <Text onPress={() => toggleReaction('LIKE')}>like</Text>
      <Text onPress={() => toggleReaction('SAD')}>sad</Text>
    </>
  )
}

function draw(user: object | null) {
  const offer = [
    { reactionType: 'LIKE', emoji: '👍' },
    { reactionType: 'ANGRY', emoji: '' },
    { reactionType: 'SAD', emoji: '😢' },
  ]
  const details = [
    { __typename: 'ReactionCountEntry', reactionType: 'LIKE', count: 2 },
    { __typename: 'ReactionCountEntry', reactionType: 'SAD', count: 1 },
  ]
  const server = answeringClient({
    findCurrentUser: { FindCurrentUser: user },
    getAllReactionTypes: {
      GetAllReactionTypes: [{ objectType: 'STORY', emojiWithReactionTypes: offer }],
    },
    CountReactionOnObject: { CountReactionOnObject: { total: 3, details } },
    FindCurrentUserReactionOnObject: { FindCurrentUserReactionOnObject: null },
    createReaction: { CreateReaction: { id: 'r1' } },
    updateReaction: { UpdateReaction: { id: 'r1' } },
    deleteReaction: { DeleteReaction: { id: 'r1' } },
  })
  render(
    <ApolloProvider client={server.client}>
      <ReactionTypesProvider>
        <Reactions />
      </ReactionTypesProvider>
    </ApolloProvider>,
  )
  return server
}

const shows = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeTruthy())

test('a pick creates, another one replaces, and the same one takes the reaction back', async () => {
  const { sent } = draw({ __typename: 'User', id: 'u1' })
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  fireEvent.press(screen.getByText('like'))
  await shows('4 reaksi, LIKE, 👍LIKE 3, 😢SAD 1')
  fireEvent.press(screen.getByText('sad'))
  await shows('4 reaksi, SAD, 👍LIKE 2, 😢SAD 2')
  fireEvent.press(screen.getByText('sad'))
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  expect(sent.slice(-3)).toMatchObject([
    { name: 'createReaction', variables: { ...story, reactionType: 'LIKE' } },
    { name: 'updateReaction', variables: { ...story, reactionType: 'SAD' } },
    { name: 'deleteReaction', variables: { ...story, reactionType: 'SAD' } },
  ])
})

test('of the picks during a write only the last one follows it', async () => {
  const { sent } = draw({ __typename: 'User', id: 'u1' })
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  for (const pick of ['like', 'like', 'sad']) fireEvent.press(screen.getByText(pick))
  await shows('4 reaksi, SAD, 👍LIKE 2, 😢SAD 2')
  expect(sent.slice(-2).map(({ name }) => name)).toEqual(['createReaction', 'updateReaction'])
})

test('a signed-out reader’s own reaction isn’t asked for, and cleared counts are asked for again', async () => {
  const { client, sent } = draw(null)
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  const count = (name: string) => sent.filter(request => request.name === name).length
  expect(count('FindCurrentUserReactionOnObject')).toBe(0)
  expect(count('CountReactionOnObject')).toBe(1)
  act(() => clearReactions(client, [story]))
  await waitFor(() => expect(count('CountReactionOnObject')).toBe(2))
})
