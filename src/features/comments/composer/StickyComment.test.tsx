import { CombinedGraphQLErrors } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { cache } from '@/core/data/client/cache'
import '@/core/data/errors'
import type { CompactComment, CreateCommentVariables } from '@/core/data/types'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { rewriteJson } from '@/testing/rewriteJson'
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

const createRejection = (extensions: Record<string, unknown>) =>
  new CombinedGraphQLErrors({ errors: [{ message: 'refused', extensions }] })

/** A new id for each test, because unsent comments are stored by story. */
let storyId = ''
let storyCount = 0
beforeEach(() => {
  storyId = `s${++storyCount}`
})

let isInSheet = false
afterEach(() => {
  isInSheet = false
})

function Screen({ repliedTo }: { repliedTo?: CompactComment }) {
  const { reply, highlightedCommentId } = useCommentContext()
  const ownComments = useGetNewCreatedParentComments(storyId)
  return (
    <>
      <Pressable onPress={() => repliedTo && reply(repliedTo)}>
        <Text>Balas</Text>
      </Pressable>
      <Text>{`baru: ${ownComments.map(({ id }) => id)}, disorot: ${highlightedCommentId}`}</Text>
      <StickyComment isInSheet={isInSheet} />
    </>
  )
}

type Responses = Parameters<typeof mockClient>[0]

function renderScreen(
  createComment: Responses[string],
  repliedTo?: CompactComment,
  more: Responses = {},
) {
  const { client, sent } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    createComment,
    ...more,
  })
  const page = (
    <ApolloProvider client={client}>
      <CommentContextProvider storyId={storyId}>
        <Screen repliedTo={repliedTo} />
      </CommentContextProvider>
    </ApolloProvider>
  )
  const { unmount, getByTestId } = render(page)
  return {
    sent,
    getFieldText: () => screen.getByTestId('input-comment').props.value,
    reopen() {
      unmount()
      render(page)
    },
    close: unmount,
    openAgain: () => render(page),
    /** Opens the same comments on a second page. Returns a function that reads the text field of the first page. */
    openSecondPage() {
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

test('a comment that is being sent can’t be sent again from another page', async () => {
  const { send, sent, reopen } = renderScreen(new Promise(() => {}))
  await send('Bagus')
  reopen()
  fireEvent(screen.getByTestId('input-comment'), 'focus')
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await act(async () => {})
  expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(1)
})

test('two quick taps send a comment once', async () => {
  const { sent } = renderScreen(new Promise(() => {}))
  fireEvent(screen.getByTestId('input-comment'), 'focus')
  fireEvent.changeText(screen.getByTestId('input-comment'), 'Bagus')
  const button = screen.getByTestId('btn-send-comment')
  // Both arrive before React renders.
  act(() => {
    fireEvent.press(button)
    fireEvent.press(button)
  })
  await act(async () => {})
  expect(sent.map(({ name }) => name)).toEqual(['findCurrentUser', 'createComment'])
})

test('a published comment is removed from the field and highlighted in the list', async () => {
  const { send, getFieldText } = renderScreen({ CreateComment: comment('c9') })
  expect((await send('Bagus')).comment).toMatchObject({ storyID: storyId, parentID: null })
  expect(await screen.findByText('baru: c9, disorot: c9')).toBeTruthy()
  expect(getFieldText()).toBe('')
})

test.each([
  ['stays after a failure', new Error('no connection')],
  ['stays if the server rejects it', createRejection({ code: 'PermissionDenied' })],
])('the text in the field %s', async (_name, response) => {
  const { send, getFieldText } = renderScreen(response)
  await send('Bagus')
  expect(getFieldText()).toBe('Bagus')
})

test('a rejected comment is restored when the page opens again, and removed once it is published', async () => {
  const { send, getFieldText, reopen } = renderScreen(
    createRejection({ code: 'Unauthenticated', isStoredForReplay: true }),
  )
  const { comment } = await send('Bagus')
  reopen()
  expect(getFieldText()).toBe('Bagus')
  act(() => setPublished(comment))
  expect(getFieldText()).toBe('')
})

test('a failed reply is restored as a reply, until the reader deletes its text', async () => {
  const { send, sent, getFieldText, reopen } = renderScreen(
    new Error('no connection'),
    comment('c2', 'c1'),
  )
  fireEvent.press(screen.getByText('Balas'))
  await send('@Budi halo')
  reopen()
  expect(screen.getByText('Anda membalas untuk Budi')).toBeTruthy()
  expect(getFieldText()).toBe('@Budi halo')
  fireEvent(screen.getByTestId('input-comment'), 'focus')
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await waitFor(() => expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(2))
  expect(sent.at(-1)?.variables).toMatchObject({ comment: { parentID: 'c1' } })

  fireEvent.changeText(screen.getByTestId('input-comment'), '')
  reopen()
  expect(getFieldText()).toBe('')
  expect(screen.queryByText('Anda membalas untuk Budi')).toBeNull()
})

test.each([
  ['a new reply that begins with the same text stays', 'Mantap sekali', 1],
  ['an empty field is no longer a reply', '', 0],
])(
  'when a reply whose text was deleted is published after all, %s',
  async (_name, typed, replies) => {
    const { send, getFieldText } = renderScreen(new Promise(() => {}), comment('c1'))
    fireEvent.press(screen.getByText('Balas'))
    const { comment: first } = await send('Mantap')
    fireEvent.changeText(screen.getByTestId('input-comment'), '')
    if (typed) fireEvent.changeText(screen.getByTestId('input-comment'), typed)
    act(() => setPublished(first))
    expect(getFieldText()).toBe(typed)
    expect(screen.queryAllByText('Anda membalas untuk Budi')).toHaveLength(replies)
  },
)

test('text that was only typed isn’t restored', () => {
  const { getFieldText, reopen } = renderScreen({}, comment('c1'))
  fireEvent.press(screen.getByText('Balas'))
  fireEvent.changeText(screen.getByTestId('input-comment'), 'halo')
  reopen()
  expect(getFieldText()).toBe('')
})

test('text that a guest has typed in a sheet is restored after the login', async () => {
  isInSheet = true
  const { getFieldText, close, openAgain, logIn } = renderScreen({})
  fireEvent.changeText(screen.getByTestId('input-comment'), 'halo')
  close()
  await logIn('u1')
  openAgain()
  expect(getFieldText()).toBe('halo')
})

test.each([
  ['changed', ['Bagus sekali']],
  ['replaced', ['', 'Lain']],
])(
  'a failed comment whose text was %s since is restored in a sheet with the latest text',
  async (_name, typed) => {
    isInSheet = true
    const { send, getFieldText, reopen } = renderScreen(new Error('no connection'))
    await send('Bagus')
    for (const text of typed) fireEvent.changeText(screen.getByTestId('input-comment'), text)
    reopen()
    expect(getFieldText()).toBe(typed.at(-1))
  },
)

test('a comment that is published from a second page is also removed from the first one’s field', async () => {
  const responses = [new Error('no connection'), { CreateComment: comment('c9') }]
  const { send, getFieldText, openSecondPage } = renderScreen(() => responses.shift() ?? {})
  await send('Bagus')
  const getFirstFieldText = openSecondPage()
  await send('Bagus sekali')
  expect([getFieldText(), getFirstFieldText()]).toEqual(['', ''])
})

test.each([
  ['a guest’s text stays when they log in', null, 'halo'],
  ['a user’s text is removed when another one logs in', 'u1', ''],
])('%s', async (_name, before, after) => {
  const { getFieldText, logIn } = renderScreen({})
  await logIn(before)
  fireEvent.changeText(screen.getByTestId('input-comment'), 'halo')
  await logIn(null)
  expect(getFieldText()).toBe('halo')
  await logIn('u2')
  expect(getFieldText()).toBe(after)
})

test.each([
  ['whose session has expired still belongs to them', 'u1', ''],
  ['who has logged out belongs to a guest', undefined, 'Bagus'],
])('a comment that is sent from the page of a reader %s', async (_name, readerID, next) => {
  const { send, logIn, sent, reopen, getFieldText } = renderScreen(
    createRejection({ code: 'Unauthenticated' }),
  )
  await logIn('u1')
  await logIn(null)
  AuthHelper.readerID = readerID
  await send('Bagus')
  expect(sent.at(-1)?.context).toMatchObject({ readerID })
  await logIn('u2')
  reopen()
  expect(getFieldText()).toBe(next)
})

test('a comment isn’t sent for another user who logs in while the app looks for an earlier attempt', async () => {
  AuthHelper.readerID = 'u1'
  const { send, logIn, sent } = renderScreen(new Error('no connection'), undefined, {
    findAllCommentsByUserID() {
      AuthHelper.readerID = 'u2'
      return new Error('Another user has logged in')
    },
  })
  await logIn('u1')
  await send('Bagus')
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await waitFor(() => expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(2))
  // `readerLink` rejects it because of this id.
  expect(sent.at(-1)?.context).toMatchObject({ readerID: 'u1' })
})

test('a guest’s failed comment belongs to the user who logs in next, and not to a later guest', async () => {
  const { send, getFieldText, logIn, reopen } = renderScreen(new Error('no connection'))
  await send('Bagus')
  await logIn('u1')
  reopen()
  expect(getFieldText()).toBe('Bagus')
  await logIn(null)
  reopen()
  expect(getFieldText()).toBe('')
})

test('a guest’s comment stays in the field until it has been published after the login', async () => {
  const { send, getFieldText } = renderScreen(
    createRejection({ code: 'Unauthenticated', isStoredForReplay: true }),
  )
  const { comment } = await send('Bagus')
  expect(getFieldText()).toBe('Bagus')
  act(() => setPublished(comment))
  expect(getFieldText()).toBe('')
})

test.each([
  ['a comment', comment('c1'), ''],
  ['a reply', comment('c2', 'c1'), '@Budi '],
])('a reply to %s belongs to the top-level comment', async (_name, repliedTo, start) => {
  const { send, getFieldText } = renderScreen({ CreateComment: comment('c9', 'c1') }, repliedTo)
  fireEvent.press(screen.getByText('Balas'))
  expect(screen.getByText('Anda membalas untuk Budi')).toBeTruthy()
  expect(getFieldText()).toBe(start)
  expect((await send(`${start}halo`)).comment.parentID).toBe('c1')
  expect(screen.queryByText('Anda membalas untuk Budi')).toBeNull()
  expect(getFieldText()).toBe('')
})

test.each([
  ['isn’t sent again if it was published', true, '2026-01-03', 1],
  ['is sent again if only another story has such a comment', false, '2026-01-03', 2],
  ['is sent again if only an earlier comment has the same text', true, '2026-01-01', 2],
])('a comment whose response was lost %s', async (_name, isHere, createdAt, attempts) => {
  let document = {}
  const object = { __typename: 'Story', id: isHere ? storyId : 'other' }
  const responses = {
    findCurrentUser: { FindCurrentUser: { __typename: 'User', id: 'u1' } },
    findAllCommentsByUserID: () => ({
      FindAllCommentsByUserID: {
        edges: [{ ...comment('c9'), createdAt, document, object }],
      },
    }),
  }
  const { send, sent, getFieldText } = renderScreen(
    new Error('no connection'),
    undefined,
    responses,
  )
  cache.writeFragment({
    id: 'Comment:c1',
    fragment: compactCommentFragment,
    fragmentName: 'CompactComment',
    data: { ...comment('c1'), createdAt: '2026-01-02' },
  })
  const { comment: sentComment } = await send('Bagus')
  const { type, document: text } = sentComment.document
  document = { __typename: 'Document', type, document: rewriteJson(text) }
  fireEvent.press(screen.getByTestId('btn-send-comment'))
  await act(async () => {})
  expect(sent.filter(({ name }) => name === 'createComment')).toHaveLength(attempts)
  expect(getFieldText()).toBe(attempts === 1 ? '' : 'Bagus')
})
