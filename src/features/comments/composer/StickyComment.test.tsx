import { CombinedGraphQLErrors } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import { cache } from '@/core/data/client/cache'
import '@/core/data/errors'
import type { CompactComment, CreateCommentVariables } from '@/core/data/types'
import { answeringClient } from '@/testing/answeringClient'
import { completeRecord } from '@/testing/completeRecord'
import { CommentContextProvider, useCommentContext } from '../CommentContext'
import { clearFieldOf } from '../heldComments'
import { compactCommentFragment } from '../operations/commentFragments'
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

function Screen({ answered }: { answered?: CompactComment }) {
  const { reply, highlightedCommentId } = useCommentContext()
  const own = useGetNewCreatedParentComments('s1')
  return (
    <>
      <Pressable onPress={() => answered && reply(answered)}>
        <Text>Balas</Text>
      </Pressable>
      <Text>{`baru: ${own.map(({ id }) => id)}, disorot: ${highlightedCommentId}`}</Text>
      <StickyComment />
    </>
  )
}

type Answers = Parameters<typeof answeringClient>[0]

function open(createComment: object, answered?: CompactComment, more: Answers = {}) {
  const { client, sent } = answeringClient({
    findCurrentUser: { FindCurrentUser: null },
    createComment,
    ...more,
  })
  const page = (
    <ApolloProvider client={client}>
      <CommentContextProvider storyId="s1">
        <Screen answered={answered} />
      </CommentContextProvider>
    </ApolloProvider>
  )
  const { unmount } = render(page)
  const field = () => screen.getByTestId('input-comment')
  return {
    sent,
    written: () => field().props.value,
    reopen() {
      unmount()
      render(page)
    },
    async send(text: string) {
      fireEvent(field(), 'focus')
      fireEvent.changeText(field(), text)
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
  expect((await send('Bagus')).comment).toMatchObject({ storyID: 's1', parentID: null })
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

test('what is left unsent is there when the page opens again, and gone once it stands', async () => {
  const { send, written, reopen } = open(
    refusal({ code: 'Unauthenticated', isHeldForReplay: true }),
  )
  const { comment } = await send('Bagus')
  reopen()
  expect(written()).toBe('Bagus')
  act(() => clearFieldOf(comment.document.document))
  expect(written()).toBe('')
})

test('what a guest wrote stays until it has been sent after the login', async () => {
  const { send, written } = open(refusal({ code: 'Unauthenticated', isHeldForReplay: true }))
  const { comment } = await send('Bagus')
  expect(written()).toBe('Bagus')
  act(() => clearFieldOf(comment.document.document))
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
  ['isn’t published twice', 's1', '2026-01-03', 1],
  ['is sent again when it stands only elsewhere', 's2', '2026-01-03', 2],
  ['is sent again when only an earlier one says the same', 's1', '2026-01-01', 2],
])('a comment whose answer was lost %s', async (_name, storyID, createdAt, attempts) => {
  let document = {}
  const answers = {
    findCurrentUser: { FindCurrentUser: { __typename: 'User', id: 'u1' } },
    findAllCommentsByUserID: () => ({
      FindAllCommentsByUserID: {
        edges: [
          { ...comment('c9'), createdAt, document, object: { __typename: 'Story', id: storyID } },
        ],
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
