import { fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native'
import { Button } from 'react-native'
import { clipboard } from '@/platform/clipboard'
import { share } from '@/platform/share'
import { AlertContext } from '@/shell/alerts/first'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { useShare } from './useShare'

const triggerAlert = jest.fn()
const send = jest.fn<void, [TrackingPart]>()
const events = () => send.mock.calls.map(([event]) => event)

function Page() {
  const trackingData = { card: 'header', context: { source: 'k1' } }
  const sheet = useShare({ title: 'Politik', shareSlug: 'channel/politik', trackingData })
  return (
    <>
      <Button title="Buka" onPress={sheet.showModalSlider} />
      {sheet.shareModalSlider}
    </>
  )
}

async function choose(entry: string) {
  render(
    <AlertContext value={{ triggerAlert } as never}>
      <TrackingRoot send={send}>
        <Page />
      </TrackingRoot>
    </AlertContext>,
  )
  fireEvent.press(screen.getByRole('button'))
  fireEvent.press(await screen.findByText(entry))
  await waitForElementToBeRemoved(() => screen.getByText('Bagikan'), { timeout: 4000 })
}

beforeEach(() => {
  jest.restoreAllMocks()
  triggerAlert.mockClear()
  send.mockClear()
})

test('the events for opening and copying and the copied link have the same share id', async () => {
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue()
  await choose('Salin')
  const link = new URL(setText.mock.calls[0][0])
  const context = { share_id: link.searchParams.get('shareID'), source: 'k1' }
  expect(link.pathname).toBe('/channel/politik')
  expect(events()).toMatchObject([
    { name: 'click_show_share', card: 'header', context },
    { name: 'click_copy_to_clipboard', card: 'header', context },
  ])
  expect(triggerAlert.mock.calls).toMatchObject([[{ message: 'URL berhasil disalin' }]])
})

test.each([
  ['shares', async () => ({ isShared: true, target: 'jp.naver.line.android' }), ['line'], []],
  ['is dismissed', async () => ({ isShared: false }), [], []],
  ['is left', () => Promise.reject(new Error('User did not share')), [], []],
  ['fails', () => Promise.reject(new Error('broken')), [], ['danger']],
])('the phone’s share sheet %s', async (_, open, mediums, banners) => {
  jest.spyOn(share, 'open').mockImplementation(open)
  await choose('Lainnya')
  const shares = events().filter(({ name }) => name === 'click_share')
  expect(shares.map(({ context }) => context?.medium)).toEqual(mediums)
  expect(triggerAlert.mock.calls.map(([{ variant }]) => variant)).toEqual(banners)
})
