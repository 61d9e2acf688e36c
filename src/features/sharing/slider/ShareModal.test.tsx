import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { Collection, QuickStory } from '@/core/data/types'
import { collectionFragment } from '@/core/records/collection'
import { quickStoryFragment } from '@/core/records/quickStory'
import { clipboard } from '@/platform/clipboard'
import { dialogs } from '@/platform/dialogs'
import { share } from '@/platform/share'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { ShareModal } from './ShareModal'
import type { SharedContent } from './useShareModalConfig'

const quickStory = completeRecord<QuickStory>(quickStoryFragment, {
  slug: 'judul-berita-abc',
  title: 'Judul',
})
const runningNews = completeRecord<Collection>(collectionFragment, {
  slug: 'banjir',
  title: 'Banjir',
  category: 'RUNNING_NEWS',
})

function renderModal(data: SharedContent) {
  const { client, sent } = mockClient({
    findQuickStoryBySlug: { FindQuickStoryBySlug: quickStory },
    findCollectionBySlug: { FindCollectionBySlug: runningNews },
  })
  const events: TrackingPart[] = []
  const onCloseModal = jest.fn()
  const page = (isVisible: boolean) => (
    <ApolloProvider client={client}>
      <TrackingRoot send={event => events.push(event)}>
        <ShareModal
          data={data}
          options={{ isVisible, onCloseModal }}
          trackingContext={{ tab: 'a' }}
        />
      </TrackingRoot>
    </ApolloProvider>
  )
  const { rerender } = render(page(false))
  const show = async (isVisible: boolean) => {
    await act(async () => rerender(page(isVisible)))
    if (isVisible) await screen.findByText('Bagikan')
  }
  const choose = (entry: string) => act(async () => fireEvent.press(screen.getByText(entry)))
  return { sent, events, onCloseModal, show, choose }
}

afterEach(() => jest.restoreAllMocks())

test('the share id stays the same until something is shared', async () => {
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue()
  const { sent, events, show, choose } = renderModal({ type: 'QUICK_STORY', slug: 'abc' })
  await show(false)
  expect(sent).toEqual([])
  for (const isVisible of [true, false, true]) await show(isVisible)
  await choose('Salin')
  for (const isVisible of [false, true]) await show(isVisible)

  const link = new URL(setText.mock.calls[0][0])
  expect(link.pathname).toBe('/quickpost/abc')
  const id = link.searchParams.get('shareID')
  const context = { share_id: id, tab: 'a' }
  expect(events).toMatchObject([
    { name: 'click_show_share', card: 'single_card', context },
    { name: 'click_show_share', context },
    { name: 'click_copy_to_clipboard', card: 'popup', context },
    { name: 'click_show_share' },
  ])
  expect(events[3].context?.share_id).not.toBe(id)
})

test.each<[SharedContent, RegExp]>([
  [{ type: 'QUICK_STORY', slug: 'abc' }, /^Judul \S+\/quickpost\/abc\?\S+$/],
  [{ type: 'RUNNING_NEWS', slug: 'banjir' }, /^Banjir \S+\/breakingnews\/banjir\?\S+\n\nIkuti/],
  [{ type: 'OTHERS', path: '/a', title: 'A', messageType: 0 }, /^A \S+\/a\?\S+\n\nInstall/],
])(
  'the phone’s share sheet gets the message of %j, and cancelling it leaves the modal open',
  async (data, message) => {
    const open = jest.spyOn(share, 'open').mockResolvedValue({ isShared: false })
    const { show, choose, onCloseModal } = renderModal(data)
    await show(true)
    await choose('Lainnya')
    expect(open.mock.calls[0][0].message).toMatch(message)
    expect(onCloseModal).not.toHaveBeenCalled()
  },
)

test('a collection of another category isn’t shared', async () => {
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation()
  const { show, choose } = renderModal({ type: 'LORVANTA_PLUS', slug: 'banjir' })
  await show(true)
  await choose('Salin')
  await waitFor(() => expect(alert).toHaveBeenCalledWith('Mohon maaf share lorvanta_plus gagal'))
})
