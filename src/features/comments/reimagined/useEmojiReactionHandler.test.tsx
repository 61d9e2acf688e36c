/*
 * Tests the reaction hook through a small component and a mock client. `renderReactions` mounts
 * the component inside both providers, the tests press its texts, and `shows` waits for the line
 * with the total, the own reaction and the counts. The default answers never change. A test that
 * needs the server to change passes functions that read a local variable, which its
 * `createReaction` sets. `sent` lists the requests, so their order can be checked too.
 */
import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { dialogs } from '@/platform/dialogs'
import { mockClient } from '@/testing/mockClient'
import { ReactionTypesProvider } from '../ReactionTypesProvider'
import { clearReactions } from './clearReactions'
import { useEmojiReactionHandler } from './useEmojiReactionHandler'

const story = { objectID: '1', objectType: 'STORY' } as const

/**
 * Joins the values from the hook into one string, so that a single text match checks them
 * together. Without an own reaction the second part is `belum`.
 */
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

/**
 * Other readers gave two LIKE and one SAD, so the total is 3. The own reaction adds one to its
 * type and to the total: `counts('SAD')` has LIKE 2, SAD 2 and total 4.
 */
const counts = (own?: string) => ({
  total: own ? 4 : 3,
  details: [
    { __typename: 'ReactionCountEntry', reactionType: 'LIKE', count: own === 'LIKE' ? 3 : 2 },
    { __typename: 'ReactionCountEntry', reactionType: 'SAD', count: own === 'SAD' ? 2 : 1 },
  ],
})

/**
 * `responses` is spread last, so a test replaces a default answer by using its name. A `user` of
 * null stands for a guest.
 */
function renderReactions(user: object | null, responses: Parameters<typeof mockClient>[0] = {}) {
  const offer = [
    { reactionType: 'LIKE', emoji: '👍' },
    { reactionType: 'ANGRY', emoji: '' },
    { reactionType: 'SAD', emoji: '😢' },
  ]
  const server = mockClient({
    findCurrentUser: { FindCurrentUser: user },
    getAllReactionTypes: {
      GetAllReactionTypes: [{ objectType: 'STORY', emojiWithReactionTypes: offer }],
    },
    CountReactionOnObject: { CountReactionOnObject: counts() },
    FindCurrentUserReactionOnObject: { FindCurrentUserReactionOnObject: null },
    createReaction: { CreateReaction: { id: 'r1' } },
    updateReaction: { UpdateReaction: { id: 'r1' } },
    deleteReaction: { DeleteReaction: { id: 'r1' } },
    ...responses,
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

test('a tap creates a reaction, a tap on another emoji replaces it, and a tap on the same emoji removes it', async () => {
  // The mocked counts stay at 3 whatever is sent, so the 4 below can't come from a response. The
  // app has to derive it from the change.
  const { sent } = renderReactions({ __typename: 'User', id: 'u1' })
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  fireEvent.press(screen.getByText('like'))
  await shows('4 reaksi, LIKE, 👍LIKE 3, 😢SAD 1')
  fireEvent.press(screen.getByText('sad'))
  await shows('4 reaksi, SAD, 👍LIKE 2, 😢SAD 2')
  fireEvent.press(screen.getByText('sad'))
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  // As the last three requests are the mutations, no query has followed a successful one.
  expect(sent.slice(-3)).toMatchObject([
    { name: 'createReaction', variables: { ...story, reactionType: 'LIKE' } },
    { name: 'updateReaction', variables: { ...story, reactionType: 'SAD' } },
    { name: 'deleteReaction', variables: { ...story, reactionType: 'SAD' } },
  ])
})

test.each([
  [
    'it stays if the reader chooses the same emoji',
    'LIKE',
    ['createReaction'],
    '4 reaksi, LIKE, 👍LIKE 3, 😢SAD 1',
  ],
  [
    'it is replaced if the reader chooses another emoji',
    'SAD',
    ['createReaction', 'updateReaction'],
    '4 reaksi, LIKE, 👍LIKE 3, 😢SAD 1',
  ],
])(
  'when the server has a reaction that the app doesn’t know, %s',
  async (_name, known, sequence, end) => {
    // Turns true with the first attempt, so the first render finds no reaction, and queries after
    // the failure find the stored one.
    let hasTried = false
    const stored = {
      __typename: 'UserReaction',
      id: 'r1',
      objectType: 'STORY',
      reactionType: known,
    }
    const { sent } = renderReactions(
      { __typename: 'User', id: 'u1' },
      {
        createReaction() {
          hasTried = true
          return new Error('rpc error: code = Internal desc = data exist')
        },
        FindCurrentUserReactionOnObject: () => ({
          FindCurrentUserReactionOnObject: hasTried ? stored : null,
        }),
        CountReactionOnObject: () => ({
          CountReactionOnObject: hasTried ? counts(known) : counts(),
        }),
      },
    )
    await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
    fireEvent.press(screen.getByText('like'))
    // With LIKE stored, the reaction already matches the tap. With SAD stored, the counts come
    // back as LIKE 2 and SAD 2, and the update moves one from SAD to LIKE, which gives 3 and 1.
    await shows(end)
    expect(sent.map(({ name }) => name).filter(name => /^(create|update)/.test(name))).toEqual(
      sequence,
    )
  },
)

test.each([
  ['was saved shows no error', 'LIKE', '4 reaksi, LIKE, 👍LIKE 3, 😢SAD 1', 0],
  ['wasn’t saved shows one error', undefined, '3 reaksi, belum, 👍LIKE 2, 😢SAD 1', 1],
])('a reaction without a response that %s', async (_name, known, end, alerts) => {
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation(() => {})
  let found: string | undefined
  const { sent } = renderReactions(
    { __typename: 'User', id: 'u1' },
    {
      createReaction() {
        // The server's state changes although the answer is an error, as if only the response was
        // lost. If `known` is undefined, nothing was saved.
        found = known
        return new Error('Network request failed')
      },
      FindCurrentUserReactionOnObject: () => ({
        FindCurrentUserReactionOnObject: found
          ? { __typename: 'UserReaction', id: 'r1', reactionType: found }
          : null,
      }),
      CountReactionOnObject: () => ({ CountReactionOnObject: counts(found) }),
    },
  )
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  fireEvent.press(screen.getByText('like'))
  await waitFor(() => expect(sent.at(-1)?.name).toBe('CountReactionOnObject'))
  // In the second case this text equals the one before the tap, so it can't show by itself that
  // the failure has been handled.
  await shows(end)
  // Lets pending promises finish, so that a late alert is counted too.
  await act(async () => {})
  expect(alert).toHaveBeenCalledTimes(alerts)
  alert.mockRestore()
})

test('only the last of several choices during a pending mutation is sent after it', async () => {
  const { sent } = renderReactions({ __typename: 'User', id: 'u1' })
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  // There is no wait between the presses, so the first mutation is still pending at the later
  // ones. The second `like` leaves no request of its own.
  for (const pick of ['like', 'like', 'sad']) fireEvent.press(screen.getByText(pick))
  await shows('4 reaksi, SAD, 👍LIKE 2, 😢SAD 2')
  expect(sent.slice(-2).map(({ name }) => name)).toEqual(['createReaction', 'updateReaction'])
})

test('a guest’s own reaction isn’t fetched, and cleared counts are fetched again', async () => {
  const { client, sent } = renderReactions(null)
  await shows('3 reaksi, belum, 👍LIKE 2, 😢SAD 1')
  const count = (name: string) => sent.filter(request => request.name === name).length
  expect(count('FindCurrentUserReactionOnObject')).toBe(0)
  expect(count('CountReactionOnObject')).toBe(1)
  act(() => clearReactions(client, [story]))
  await waitFor(() => expect(count('CountReactionOnObject')).toBe(2))
})
