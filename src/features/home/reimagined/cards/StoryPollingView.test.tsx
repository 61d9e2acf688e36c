import { ApolloProvider, useFragment } from '@apollo/client/react'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { Polling } from '@/core/data/types'
import { pollingFragment } from '@/core/records/storyAddOn'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { CardPoll } from './CardPoll'
import { StoryPollingView } from './StoryPollingView'

const polling = completeRecord<Polling>(pollingFragment, {
  id: 'p1',
  startsAt: '2020-01-01T00:00:00Z',
  endsAt: '2120-01-01T00:00:00Z',
  questions: [
    {
      id: 'q1',
      detail: 'Naik apa?',
      choices: [
        { id: 'bus', detail: 'Bus', stats: 3 },
        { id: 'kapal', detail: 'Kapal', stats: 1 },
      ],
    },
  ],
})

/** Renders a poll that is read from the cache, as the cards do. */
function CachedPoll() {
  const cached = useFragment<Polling>({
    fragment: pollingFragment,
    fragmentName: 'Polling',
    from: 'Polling:p1',
  })
  return <StoryPollingView polling={cached.data as Polling} />
}

function renderPoll(user: object | null, VotePolling: object | Error) {
  const server = mockClient({
    findCurrentUser: { FindCurrentUser: user },
    findAllUserVotesByUserIDAndPollingID: { FindAllUserVotesByUserIDAndPollingID: [] },
    votePolling: VotePolling instanceof Error ? VotePolling : { VotePolling },
  })
  server.cache.writeFragment({
    fragment: pollingFragment,
    fragmentName: 'Polling',
    data: polling,
  })
  render(
    <ApolloProvider client={server.client}>
      <CachedPoll />
    </ApolloProvider>,
  )
  const names = () => server.sent.map(({ name }) => name)
  return { ...server, names }
}

async function voteForShip() {
  fireEvent.press(await screen.findByText('Kapal'))
  fireEvent.press(screen.getByText('Pilih Jawaban'))
}

const reader = { __typename: 'User', id: 'u1' }

test('a vote is sent with its question, and the results include it at once', async () => {
  const { sent, names } = renderPoll(reader, polling)
  await waitFor(() => expect(names()).toContain('findAllUserVotesByUserIDAndPollingID'))
  await voteForShip()
  expect(await screen.findByText('40.0%')).toBeTruthy()
  expect(screen.queryByText('Pilih Jawaban')).toBeNull()
  expect(sent.at(-1)).toMatchObject({
    name: 'votePolling',
    variables: { vote: { pollingID: 'p1', votes: [{ questionID: 'q1', choiceID: 'kapal' }] } },
  })
})

test('a rejected vote changes nothing', async () => {
  const { names } = renderPoll(reader, new Error('Internal: user already voted'))
  await waitFor(() => expect(names()).toContain('findAllUserVotesByUserIDAndPollingID'))
  await voteForShip()
  await waitFor(() => expect(names()).toContain('votePolling'))
  expect(await screen.findByText('Pilih Jawaban')).toBeTruthy()
  expect(screen.queryByText(/%/)).toBeNull()
})

test('a guest’s vote is sent, because its rejection opens the login', async () => {
  const { names } = renderPoll(null, polling)
  await waitFor(() => expect(names()).toContain('findCurrentUser'))
  await voteForShip()
  await waitFor(() => expect(names()).toEqual(['findCurrentUser', 'votePolling']))
})

test.each([
  [1, 0],
  [2, 2],
])('a card with %i questions shows %i of their titles', async (count, shown) => {
  const [question] = polling.questions ?? []
  const questions = Array.from({ length: count }, (_, id) => ({ ...question, id: `q${id}` }))
  render(
    <ApolloProvider client={mockClient({ findCurrentUser: { FindCurrentUser: null } }).client}>
      <StoryPollingView polling={{ ...polling, questions }} hideQuestion />
    </ApolloProvider>,
  )
  await screen.findAllByText('Kapal')
  expect(screen.queryAllByText('Naik apa?')).toHaveLength(shown)
})

test('a recycled row doesn’t show the pending vote of the previous poll', async () => {
  const { client, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    votePolling: { VotePolling: polling },
  })
  const next = { ...polling, id: 'p2', questions: [{ ...polling.questions?.[0], id: 'q2' }] }
  const row = (shown: object) => (
    <ApolloProvider client={client}>
      <CardPoll polling={shown as Polling} />
    </ApolloProvider>
  )
  const { rerender } = render(row(polling))
  await voteForShip()
  expect(screen.getByText('Sedang Memuat')).toBeTruthy()
  rerender(row(next))
  expect(screen.getByText('Pilih Jawaban')).toBeTruthy()
  await waitFor(() => expect(sent).toHaveLength(2))
})
