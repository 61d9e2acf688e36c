import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { PixelRatio, Text } from 'react-native'
import { CommentEditor, type CommentEditorHandle, type CommentEditorProps } from './CommentEditor'
import type { FetchedUser } from './useMentionSuggestions'

const budi = { id: '42', username: 'budi', name: 'Budi' }
const bunga = { id: '7', username: 'bunga', name: 'Bunga' }
const qaTag = { commentEditor: 'field', commentSendButton: 'send' }

const renderEditor = (props: CommentEditorProps = {}) => {
  const view = render(<CommentEditor qaTag={qaTag} userFetcher={async () => []} {...props} />)
  if (!props.hideFormInput) fireEvent(screen.getByTestId('field'), 'focus')
  return view
}
const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text)
const getFieldText = () => screen.getByTestId('field').props.value
const flushPromises = () => act(async () => {})

test('a chosen user is mentioned in the sent comment', async () => {
  const onCommentSubmit = jest.fn()
  const onClickMention = jest.fn()
  renderEditor({ onCommentSubmit, onClickMention, userFetcher: async () => [budi] })
  type('Halo @bu')
  fireEvent.press(await screen.findByText('Budi'))
  expect(getFieldText()).toBe('Halo @Budi ')
  expect(onClickMention).toHaveBeenCalledTimes(1)

  fireEvent.press(screen.getByTestId('send'))
  const [document, clear, ids] = onCommentSubmit.mock.calls[0]
  expect(ids).toEqual(['42'])
  expect(JSON.parse(document).document.nodes[0].nodes[1]).toMatchObject({
    type: 'comment-mention',
    data: budi,
  })
  expect(getFieldText()).toBe('Halo @Budi ')
  act(clear)
  expect(getFieldText()).toBe('')
  await flushPromises()
})

test('the last letters are sent even if React has not rendered them yet', async () => {
  const onCommentSubmit = jest.fn()
  renderEditor({ onCommentSubmit })
  type('Saya setuj')
  act(() => {
    type('Saya setuju')
    fireEvent.press(screen.getByTestId('send'))
  })
  expect(onCommentSubmit.mock.calls[0][3].text).toBe('Saya setuju')
  await flushPromises()
})

test.each([
  ['satu dua', 'dua'],
  ['nol satu', 'nol satu'],
])('once "satu" is sent, the field with "%s" keeps "%s"', async (typed, kept) => {
  const onCommentSubmit = jest.fn()
  renderEditor({ onCommentSubmit })
  type('satu')
  fireEvent.press(screen.getByTestId('send'))
  type(typed)
  act(onCommentSubmit.mock.calls[0][1])
  expect(getFieldText()).toBe(kept)
  await flushPromises()
})

test.each([
  ['a comment', undefined, budi, '@Budi '],
  ['a reply', budi, bunga, '@Bunga '],
  ['a reply', budi, undefined, ''],
])(
  'once %s is sent, its text is removed even if the addressee has changed',
  async (_name, addressee, next, kept) => {
    const onCommentSubmit = jest.fn()
    const view = renderEditor({ onCommentSubmit, addressee })
    type(`${getFieldText()}terima kasih`)
    fireEvent.press(screen.getByTestId('send'))
    view.rerender(<CommentEditor qaTag={qaTag} addressee={next} />)
    act(onCommentSubmit.mock.calls[0][1])
    expect(getFieldText()).toBe(kept)
    await flushPromises()
  },
)

test('a stale response does not replace the users for a newer keyword, and a failed one changes nothing', async () => {
  const responses: Record<string, (users: FetchedUser[] | Promise<never>) => void> = {}
  const userFetcher = jest.fn(
    (keyword: string) =>
      new Promise<FetchedUser[]>(resolve => {
        responses[keyword] = resolve
      }),
  )
  renderEditor({ userFetcher })
  for (const text of ['@', '@b', '@bu']) type(text)
  expect(userFetcher.mock.calls).toEqual([[''], ['b'], ['bu']])
  await act(async () => responses.bu([bunga]))
  await act(async () => responses.b([budi]))
  expect(screen.getByText('Bunga')).toBeTruthy()
  expect(screen.queryByText('Budi')).toBeNull()
  type('@bun')
  await act(async () => responses.bun(Promise.reject(new Error('offline'))))
  expect(screen.getByText('Bunga')).toBeTruthy()
})

test('the notice that nobody was found appears only after the search, and a failed search can be repeated', async () => {
  const responses = [Promise.reject(new Error('offline')), Promise.resolve([])]
  const userFetcher = jest.fn(
    (keyword: string) => (keyword && responses.shift()) || new Promise<never>(() => {}),
  )
  renderEditor({ userFetcher })
  type('@')
  expect(screen.queryByText('User tidak ditemukan')).toBeNull()
  type('@b')
  fireEvent.press(await screen.findByText('Coba muat ulang'))
  expect(screen.queryByText('User tidak ditemukan')).toBeNull()
  expect(await screen.findByText('User tidak ditemukan')).toBeTruthy()
  expect(userFetcher.mock.calls.slice(-2)).toEqual([['b'], ['b']])
})

test('onViewMentionList is called once until a user is chosen', async () => {
  const onViewMentionList = jest.fn()
  renderEditor({ onViewMentionList, userFetcher: async () => [budi] })
  await flushPromises()
  for (const text of ['@', '@b', 'batal', '@bu']) type(text)
  expect(onViewMentionList).toHaveBeenCalledTimes(1)
  fireEvent.press(await screen.findByText('Budi'))
  type('@Budi @b')
  expect(onViewMentionList).toHaveBeenCalledTimes(2)
  await flushPromises()
})

test.each<[string, string, CommentEditorProps]>([
  ['blank text', ' \n ', {}],
  ['a comment that is being sent', 'halo', { submitLoading: true }],
  ['a comment with disableSubmit', 'halo', { disableSubmit: true }],
])('%s cannot be sent', async (_name, text, props) => {
  const onCommentSubmit = jest.fn()
  renderEditor({ ...props, onCommentSubmit })
  type(text)
  fireEvent.press(screen.getByTestId('send'))
  expect(onCommentSubmit).not.toHaveBeenCalled()
  await flushPromises()
})

test('buttonGroupComponent is shown while the field is not focused', async () => {
  const buttonGroupComponent = <Text>Bagikan</Text>
  const editorRef = jest.fn<void, [CommentEditorHandle | null]>()
  const view = renderEditor({ buttonGroupComponent, editorRef, value: '@[Budi](budi#42) ' })
  expect(screen.queryByText('Bagikan')).toBeNull()
  expect(getFieldText()).toBe('@Budi ')
  fireEvent(screen.getByTestId('field'), 'blur')
  expect(screen.getByText('Bagikan')).toBeTruthy()
  act(() => editorRef.mock.calls[0][0]?.clear())
  expect(getFieldText()).toBe('')

  view.rerender(<CommentEditor hideFormInput {...{ buttonGroupComponent, editorRef, qaTag }} />)
  expect(screen.queryByTestId('field')).toBeNull()
  expect(screen.getByText('Bagikan')).toBeTruthy()
  expect(editorRef).toHaveBeenCalledTimes(2)
  expect(editorRef).toHaveBeenLastCalledWith(null)
  await flushPromises()
})

test.each([
  [1, 'Tulis komentar...'],
  [1.3, 'Tulis...'],
])(
  'with letters of %s times the usual size, the placeholder fits on one line',
  async (scale, placeholder) => {
    jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale)
    renderEditor()
    fireEvent(screen.getByTestId('field'), 'layout', { nativeEvent: { layout: { width: 190 } } })
    expect(screen.getByTestId('field').props.placeholder).toBe(placeholder)
    await flushPromises()
  },
)
