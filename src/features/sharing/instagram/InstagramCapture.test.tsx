/*
 * Drives `InstagramCapture` with fake timers and a stub card, so that a test decides when the card
 * reports its outcome and how much time passes. `open` renders the component with the platform
 * calls replaced by spies, and returns these together with the means to report, change the link or
 * unmount. The times in the tests assume Android's `WAIT` of 3000 ms.
 */
import { act, render } from '@testing-library/react-native'
import { clipboard } from '@/platform/clipboard'
import { share } from '@/platform/share'
import { viewShot } from '@/platform/viewShot'
import { InstagramCapture } from './InstagramCapture'

/**
 * The async variant also lets promises settle between timers, which the chain of install check,
 * capture and share needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

function open({ isInstalled = true, capture = async () => 'kartu.png' } = {}) {
  jest.spyOn(share, 'isInstalled').mockResolvedValue(isInstalled)
  jest.spyOn(viewShot, 'capture').mockImplementation(capture)
  const seen = {
    shared: jest.spyOn(share, 'openInstagramStory').mockResolvedValue({ isShared: true }),
    copied: jest.spyOn(clipboard, 'setText').mockResolvedValue(),
    onFailure: jest.fn(),
    onEnd: jest.fn(),
  }
  // Renders nothing and only records the `onLoadEnd` callback that it is given.
  const card = jest.fn<null, [(hasLoaded: boolean) => void]>(() => null)
  const captureOf = (url: string) => (
    <InstagramCapture {...seen} shareUrl={url} loadComponent={card} />
  )
  const { rerender, unmount } = render(captureOf('tautan'))
  // `InstagramCapture` passes a new callback on each render, so the one from the latest render is
  // called.
  const report = (hasLoaded: boolean) => act(async () => card.mock.lastCall?.[0](hasLoaded))
  return { ...seen, report, unmount, changeLink: (url: string) => rerender(captureOf(url)) }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('a card that loads quickly is shared after the delay, and only once', async () => {
  const { report, shared, copied, changeLink } = open()
  await report(true)
  await pass(2999)
  expect(shared).not.toHaveBeenCalled()
  await pass(1)
  // The new link arrives after the share. It must not start a second one, so the effect in
  // `InstagramCapture` doesn't depend on the link.
  changeLink('lain')
  await pass(5000)
  expect(shared.mock.calls).toMatchObject([[{ backgroundImage: 'kartu.png', linkUrl: 'tautan' }]])
  expect(copied.mock.calls).toEqual([['tautan']])
})

test('a card that loads slowly is shared once it has loaded', async () => {
  const { report, shared, onEnd } = open()
  await pass(5000)
  expect(onEnd).not.toHaveBeenCalled()
  await report(true)
  expect(shared).toHaveBeenCalledTimes(1)
})

test('a failed card ends the share at once, even if it loads later', async () => {
  const { report, shared, onFailure, onEnd } = open()
  await report(false)
  expect(onEnd).toHaveBeenCalledTimes(1)
  // The first outcome counts: `first ?? outcome` keeps `false`, so this report changes nothing.
  await report(true)
  await pass(5000)
  expect(onFailure).toHaveBeenCalledTimes(1)
  expect(shared).not.toHaveBeenCalled()
})

test('an error is shown if Instagram can’t be opened', async () => {
  const { report, shared, onFailure, onEnd } = open()
  shared.mockRejectedValue(new Error('To share to Instagram Stories you need to provide appId'))
  await report(true)
  await pass(3000)
  expect(onFailure).toHaveBeenCalledTimes(1)
  expect(onEnd).toHaveBeenCalledTimes(1)
})

// In both cases `finish` gets no picture and goes straight to `onEnd`, before the link would be
// copied.
test.each([
  ['without the app', { isInstalled: false }],
  ['when the capture fails', { capture: () => Promise.reject(new Error('no memory')) }],
])('the share ends without an error %s', async (_name, phone) => {
  const { report, copied, onFailure, onEnd } = open(phone)
  await report(true)
  await pass(3000)
  expect(onEnd).toHaveBeenCalledTimes(1)
  expect(onFailure).not.toHaveBeenCalled()
  expect(copied).not.toHaveBeenCalled()
})

test('nothing is shared once the reader has closed the sheet', async () => {
  // The capture takes 500 ms, so it is still running when the sheet is unmounted at 3000 ms. Its
  // picture arrives later and has to be dropped.
  const capture = () => new Promise<string>(resolve => setTimeout(resolve, 500, 'kartu.png'))
  const { report, shared, unmount } = open({ capture })
  await report(true)
  await pass(3000)
  unmount()
  await pass(1000)
  expect(shared).not.toHaveBeenCalled()
})

test('a card that never finishes loading counts as failed after 20 seconds', async () => {
  const { onFailure, onEnd } = open()
  await pass(19_999)
  expect(onEnd).not.toHaveBeenCalled()
  await pass(1)
  expect(onFailure).toHaveBeenCalledTimes(1)
  expect(onEnd).toHaveBeenCalledTimes(1)
})
