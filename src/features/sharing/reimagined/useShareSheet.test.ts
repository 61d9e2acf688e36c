import { renderHook, waitFor } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { clipboard } from '@/platform/clipboard'
import { share } from '@/platform/share'
import { AlertContext } from '@/shell/alerts/second'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { useShareSheet } from './useShareSheet'

const triggerAlert = jest.fn()
const send = jest.fn<void, [TrackingPart]>()

const around = ({ children }: { children: ReactNode }) =>
  createElement(
    AlertContext,
    { value: { triggerAlert } as never },
    createElement(TrackingRoot, { send }, children),
  )

const renderSheet = () =>
  renderHook(() => useShareSheet({ title: 'Banjir surut', shareSlug: 'kabar/banjir' }), {
    wrapper: around,
  }).result.current

const names = () => send.mock.calls.map(([event]) => event.name)

beforeEach(() => {
  jest.restoreAllMocks()
  triggerAlert.mockClear()
  send.mockClear()
})

test('a copied link has the share id of its event', async () => {
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue()
  renderSheet().shareActionHandler('COPY-TO-CLIPBOARD')
  await waitFor(() => expect(names()).toEqual(['click_copy_to_clipboard']))
  const [[link]] = setText.mock.calls
  const shareID = send.mock.calls[0][0].context?.share_id
  expect(link).toMatch(/\/kabar\/banjir\?utm_source=lrvApp&utm_campaign=share&shareID=/)
  expect(link).toContain(`shareID=${shareID}&utm_medium=copy-to-clipboard`)
  expect(triggerAlert).toHaveBeenCalledWith(expect.objectContaining({ variant: 'success' }))
})

test('a link that couldn’t be copied shows an error', async () => {
  jest.spyOn(clipboard, 'setText').mockRejectedValue(new Error('no access'))
  renderSheet().shareActionHandler('COPY-TO-CLIPBOARD')
  await waitFor(() => expect(triggerAlert).toHaveBeenCalled())
  expect(triggerAlert.mock.calls).toEqual([[expect.objectContaining({ variant: 'danger' })]])
  expect(names()).toEqual([])
})

test.each([
  [
    'an app is chosen',
    { isShared: true, target: 'com.whatsapp' },
    ['click_more_share_options', 'click_share'],
  ],
  ['it is dismissed', { isShared: false }, ['click_more_share_options']],
] as const)('the events of the phone’s share sheet when %s', async (_name, result, events) => {
  jest.spyOn(share, 'open').mockResolvedValue(result)
  renderSheet().shareActionHandler('OTHERS')
  await waitFor(() => expect(names()).toEqual(events))
  expect(triggerAlert).not.toHaveBeenCalled()
})
