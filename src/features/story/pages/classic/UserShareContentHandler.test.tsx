import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getString, removeItem, setString } from '@/core/data/store'
import { clipboard } from '@/platform/clipboard'
import { share } from '@/platform/share'
import { mockClient } from '@/testing/mockClient'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { UserShareContentHandler } from './UserShareContentHandler'

const KEY = 'popupSharedList:u1'
const writer = { __typename: 'User', id: 'u1', username: 'ani' }
const secondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString()

async function renderHandler({ reader = writer as object | null, age = 21_000 } = {}) {
  const sent: TrackingPart[] = []
  const { client } = mockClient({
    findCurrentUser: { FindCurrentUser: reader },
    findStorySimpleBySlug: {
      FindStoryBySlug: {
        id: 's1',
        slug: 'banjir',
        title: 'Banjir surut',
        author: writer,
        publishedAt: secondsAgo(age),
      },
    },
  })
  const page = render(
    <ApolloProvider client={client}>
      <TrackingRoot send={event => sent.push(event)}>
        <UserShareContentHandler slug="banjir" />
      </TrackingRoot>
    </ApolloProvider>,
  )
  await act(async () => {})
  return { sent, page }
}

const invitation = () => screen.queryByText('Tingkatkan Jumlah Pembaca')

beforeEach(() => removeItem(KEY))

test('the writer of a new story is invited once to share it', async () => {
  const { sent, page } = await renderHandler()
  expect(invitation()).toBeTruthy()
  expect(getString(KEY)).toBe('["s1"]')
  expect(sent).toMatchObject([{ name: 'view_popup_share', context: { story_id: 's1' } }])
  page.unmount()
  await renderHandler()
  expect(invitation()).toBeNull()
})

test.each([
  ['a guest', { reader: null }],
  ['another reader', { reader: { ...writer, id: 'u2' } }],
  ['the writer of an older story', { age: 21_602 }],
])('%s isn’t invited', async (_name, options) => {
  await renderHandler(options)
  expect(invitation()).toBeNull()
  expect(getString(KEY)).toBe('')
})

test('a stored value that can’t be parsed isn’t overwritten', async () => {
  setString(KEY, 'rusak')
  await renderHandler()
  expect(invitation()).toBeTruthy()
  expect(getString(KEY)).toBe('rusak')
})

test('a copied link and its event have the same id', async () => {
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue(undefined as never)
  const { sent } = await renderHandler()
  fireEvent.press(screen.getByTestId('copy-link'))
  await act(async () => {})
  expect(invitation()).toBeNull()
  const id = sent.at(-1)?.context?.share_id
  expect(sent.at(-1)?.name).toBe('click_copy_to_clipboard')
  expect(setText).toHaveBeenCalledWith(
    expect.stringMatching(
      new RegExp(`/ani/banjir\\?.*shareID=${id}&utm_medium=copy-to-clipboard$`),
    ),
  )
})

test('the text for another app contains the link once', async () => {
  const open = jest.spyOn(share, 'open').mockResolvedValue({ isShared: true })
  await renderHandler()
  fireEvent.press(screen.getByTestId('whatsapp'))
  await act(async () => {})
  // The phone adds the `url` to the end of the `message`.
  const { message, url } = open.mock.calls[0][0]
  expect(`${message} ${url}`.match(/\/ani\/banjir\?/g)).toHaveLength(1)
})

test('a failed share shows an error and sends no event', async () => {
  jest.spyOn(clipboard, 'setText').mockRejectedValue(new Error('Tidak boleh') as never)
  const { sent } = await renderHandler()
  fireEvent.press(screen.getByTestId('copy-link'))
  await act(async () => {})
  expect(invitation()).toBeTruthy()
  expect(sent.map(({ name }) => name)).toEqual(['view_popup_share'])
})
