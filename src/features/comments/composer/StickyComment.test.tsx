import { CombinedGraphQLErrors } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { cache } from '@/core/data/client/cache'
import '@/core/data/errors'
import type { CompactComment, CreateCommentVariables } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { answeringClient } from '@/testing/answeringClient'
import { completeRecord } from '@/testing/completeRecord'
import { CommentContextProvider, useCommentContext } from '../CommentContext'
import { compactCommentFragment } from '../operations/commentFragments'
import { setPublished } from '../unsentComments'
import { useGetNewCreatedParentComments } from '../useGetNewCreatedParentComments'
import { StickyComment } from './StickyComment'

const comment = (id: string, parentID: string | null = null) =>
  completeRecord<CompactComment>(compactCommentFragment, {
    id,
    parentID,
    author: { __typename: 'User', id: 'u2', name: 'Budi', username: 'budi' },
  })

const refusal = (extensions: Record<string, unknown>) =>
  new CombinedGraphQLErrors({ errors: [{ message: 'refused', extensions }] })

/** What a test leaves unsent is no concern of the next one. */
let storyId = ''
let stories = 0
beforeEach(() => {
  storyId = `s${++stories}`
})

let isInSheet = false
afterEach(() => {
  isInSheet = false
})

function Screen({ answered }: { answered?: CompactComment }) {
  const { reply, highlightedCommentId } = useCommentContext()
  const own = useGetNewCreatedParentComments(storyId)
  return (
    <>
      <Pressable onPress={() => answered && reply(answered)}>
        <Text>Balas</Text>
      </Pressable>
      <Text>{`baru: ${own.map(({ id }) => id)}, disorot: ${highlightedCommentId}`}</Text>
      <StickyComment isInSheet={isInSheet} />
    </>
  )
}

type Answers = Parameters<typeof answeringClient>[0]

function open(createComment: Answers[string], answered?: CompactComment, more: Answers = {}) {
  const { client, sent } = answeringClient({
    findCurrentUser: { FindCurrentUser: null },
    createComment,
    ...more,
  })
  const page = (
    <ApolloProvider client={client}>
      <CommentContextProvider storyId={storyId}>
        <Screen answered={answered} />
      </CommentContextProvider>
    </ApolloProvider>
  )
  const { unmount, getByTestId } = render(page)
  return {
    sent,
    written: () => screen.getByTestId('input-comment').props.value,
    reopen() {
      unmount()
      render(page)
    },
    close: unmount,
    openAgain: () => render(page),
    /** Opens the same comments again, and gives what stands in the field below. */
    openAbove() {
      render(page)
      return () => getByTestId('input-comment').props.value
    },
    async logIn(id: string | null) {
      const FindCurrentUser = id && { __typename: 'User', id }
      const { query } = FindCurrentUserQuery
      await act(async () => {
        client.writeQuery({ query, data: completeRecord(query, { FindCurrentUser }) })
      })
    },
    async send(text: string) {
      fireEvent(screen.getByTestId('input-comment'), 'focus')
      fireEvent.changeText(screen.getByTestId('input-comment'), text)
      fireEvent.press(screen.getByTestId('btn-send-comment'))
      await waitFor(() => expect(sent.at(-1)?.name).toBe('createComment'))
      await act(async () => {})
      return sent.at(-1)?.variables as CreateCommentVariables
    },
  }
}

test('a comment that is on its way isn’t sent again from a page that opens meanwhile', async () => {
  const { send, sent, reopen } = open(new Promise(() => {}))
  await send('Bagus')
  reopen()
  fireEvent(screen.getByTestId('input-comment'), 'focus')
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await act(async () => {})
  expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(1)
})

test('a sent comment leaves the field and stands highlighted in the list', async () => {
  const { send, written } = open({ CreateComment: comment('c9') })
  expect((await send('Bagus')).comment).toMatchObject({ storyID: storyId, parentID: null })
  expect(await screen.findByText('baru: c9, disorot: c9')).toBeTruthy()
  expect(written()).toBe('')
})

test.each([
  ['stays after a failure', new Error('no connection')],
  ['stays when the server refuses it', refusal({ code: 'PermissionDenied' })],
])('what was written %s', async (_name, answer) => {
  const { send, written } = open(answer)
  await send('Bagus')
  expect(written()).toBe('Bagus')
})

test('what was sent and refused is there when the page opens again, and gone once it stands', async () => {
  const { send, written, reopen } = open(
    refusal({ code: 'Unauthenticated', isHeldForReplay: true }),
  )
  const { comment } = await send('Bagus')
  reopen()
  expect(written()).toBe('Bagus')
  act(() => setPublished(comment))
  expect(written()).toBe('')
})

test('a failed answer comes back as an answer, until the reader deletes it', async () => {
  const { send, sent, written, reopen } = open(new Error('no connection'), comment('c2', 'c1'))
  fireEvent.press(screen.getByText('Balas'))
  await send('@Budi halo')
  reopen()
  expect(screen.getByText('Anda membalas untuk Budi')).toBeTruthy()
  expect(written()).toBe('@Budi halo')
  fireEvent(screen.getByTestId('input-comment'), 'focus')
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await waitFor(() => expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(2))
  expect(sent.at(-1)?.variables).toMatchObject({ comment: { parentID: 'c1' } })

  fireEvent.changeText(screen.getByTestId('input-comment'), '')
  reopen()
  expect(written()).toBe('')
  expect(screen.queryByText('Anda membalas untuk Budi')).toBeNull()
})

test.each([
  ['a new answer that begins like it stays whole', 'Mantap sekali', 1],
  ['an emptied field answers nobody any more', '', 0],
])('when an answer stands whose words were deleted, %s', async (_name, typed, replies) => {
  const { send, written } = open(new Promise(() => {}), comment('c1'))
  fireEvent.press(screen.getByText('Balas'))
  const { comment: first } = await send('Mantap')
  fireEvent.changeText(screen.getByTestId('input-comment'), '')
  if (typed) fireEvent.changeText(screen.getByTestId('input-comment'), typed)
  act(() => setPublished(first))
  expect(written()).toBe(typed)
  expect(screen.queryAllByText('Anda membalas untuk Budi')).toHaveLength(replies)
})

test('what was only typed doesn’t come back', () => {
  const { written, reopen } = open({}, comment('c1'))
  fireEvent.press(screen.getByText('Balas'))
  fireEvent.changeText(screen.getByTestId('input-comment'), 'halo')
  reopen()
  expect(written()).toBe('')
})

test('what a guest has typed in a sheet goes on with the login that covers it', async () => {
  isInSheet = true
  const { written, close, openAgain, logIn } = open({})
  fireEvent.changeText(screen.getByTestId('input-comment'), 'halo')
  close()
  await logIn('u1')
  openAgain()
  expect(written()).toBe('halo')
})

test.each([
  ['changed', ['Bagus sekali']],
  ['replaced', ['', 'Lain']],
])(
  'what was sent in vain and %s since comes back in a sheet as it was left',
  async (_name, typed) => {
    isInSheet = true
    const { send, written, reopen } = open(new Error('no connection'))
    await send('Bagus')
    for (const text of typed) fireEvent.changeText(screen.getByTestId('input-comment'), text)
    reopen()
    expect(written()).toBe(typed.at(-1))
  },
)

test('a comment that is sent from a second page leaves the field of the first one too', async () => {
  const answers = [new Error('no connection'), { CreateComment: comment('c9') }]
  const { send, written, openAbove } = open(() => answers.shift() ?? {})
  await send('Bagus')
  const below = openAbove()
  await send('Bagus sekali')
  expect([written(), below()]).toEqual(['', ''])
})

test.each([
  ['a guest’s words stay when they log in', null, 'halo'],
  ['nobody gets the words of another reader', 'u1', ''],
])('%s', async (_name, before, after) => {
  const { written, logIn } = open({})
  await logIn(before)
  fireEvent.changeText(screen.getByTestId('input-comment'), 'halo')
  await logIn(null)
  expect(written()).toBe('halo')
  await logIn('u2')
  expect(written()).toBe(after)
})

test.each([
  ['whose session ended by itself stay theirs', 'u1', ''],
  ['who has logged out are a guest’s', undefined, 'Bagus'],
])('words sent below the comments of a reader %s', async (_name, readerID, next) => {
  const { send, logIn, sent, reopen, written } = open(refusal({ code: 'Unauthenticated' }))
  await logIn('u1')
  await logIn(null)
  AuthHelper.readerID = readerID
  await send('Bagus')
  expect(sent.at(-1)?.context).toMatchObject({ readerID })
  await logIn('u2')
  reopen()
  expect(written()).toBe(next)
})

test('what a guest sent in vain is the reader’s who logs in, not the next guest’s', async () => {
  const { send, written, logIn, reopen } = open(new Error('no connection'))
  await send('Bagus')
  await logIn('u1')
  reopen()
  expect(written()).toBe('Bagus')
  await logIn(null)
  reopen()
  expect(written()).toBe('')
})

test('what a guest wrote stays until it has been sent after the login', async () => {
  const { send, written } = open(refusal({ code: 'Unauthenticated', isHeldForReplay: true }))
  const { comment } = await send('Bagus')
  expect(written()).toBe('Bagus')
  act(() => setPublished(comment))
  expect(written()).toBe('')
})

test.each([
  ['a comment', comment('c1'), ''],
  ['a reply', comment('c2', 'c1'), '@Budi '],
])('an answer to %s goes under the top-level comment', async (_name, answered, start) => {
  const { send, written } = open({ CreateComment: comment('c9', 'c1') }, answered)
  fireEvent.press(screen.getByText('Balas'))
  expect(screen.getByText('Anda membalas untuk Budi')).toBeTruthy()
  expect(written()).toBe(start)
  expect((await send(`${start}halo`)).comment.parentID).toBe('c1')
  expect(screen.queryByText('Anda membalas untuk Budi')).toBeNull()
  expect(written()).toBe('')
})

test.each([
  ['isn’t published twice', true, '2026-01-03', 1],
  ['is sent again when it stands only elsewhere', false, '2026-01-03', 2],
  ['is sent again when only an earlier one says the same', true, '2026-01-01', 2],
])('a comment whose answer was lost %s', async (_name, isHere, createdAt, attempts) => {
  let document = {}
  const object = { __typename: 'Story', id: isHere ? storyId : 'other' }
  const answers = {
    findCurrentUser: { FindCurrentUser: { __typename: 'User', id: 'u1' } },
    findAllCommentsByUserID: () => ({
      FindAllCommentsByUserID: {
        edges: [{ ...comment('c9'), createdAt, document, object }],
      },
    }),
  }
  const { send, sent, written } = open(new Error('no connection'), undefined, answers)
  cache.writeFragment({
    id: 'Comment:c1',
    fragment: compactCommentFragment,
    fragmentName: 'CompactComment',
    data: { ...comment('c1'), createdAt: '2026-01-02' },
  })
  document = { __typename: 'Document', ...(await send('Bagus')).comment.document }
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await act(async () => {})
  expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(attempts)
  expect(written()).toBe(attempts === 1 ? '' : 'Bagus')
})
