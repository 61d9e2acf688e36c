/*
 * Runs the ribbon together with the real updater around it, and replaces only the store's update
 * service and the links by mocks. Each test mounts both, presses buttons by their text, and plays
 * the store's part by calling the listeners that the ribbon has registered. The results are read
 * from the screen, from the tracking events and from the stored reminder record.
 */
import { act, fireEvent, render } from '@testing-library/react-native'
import { inAppUpdates } from '@/platform/inAppUpdates'
import { keyValues } from '@/platform/keyValues'
import { links } from '@/platform/links'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { AppUpdateRibbon } from './AppUpdateRibbon'
import { AppVersionUpdater, UPDATE_REMINDER_KEY } from './AppVersionUpdater'

// `onDownload` and `onDownloaded` return a function because the ribbon's effects hand it to React
// as their cleanup. `startFlexible` has no result here, so a test that presses the update button
// sets one first.
jest.mock('@/platform/inAppUpdates', () => ({
  inAppUpdates: {
    isAvailable: jest.fn(async () => true),
    startFlexible: jest.fn(),
    complete: jest.fn(async () => {}),
    onDownload: jest.fn(() => () => {}),
    onDownloaded: jest.fn(() => () => {}),
  },
}))
jest.mock('@/platform/links', () => ({
  links: { canOpenURL: async () => true, openURL: jest.fn(async () => {}) },
}))

// The record outlives a test. Without this, the count of 3 left by the second test would be there
// when the third one starts.
beforeEach(() => keyValues.remove(UPDATE_REMINDER_KEY))

async function start(forceHide?: boolean) {
  const sent: TrackingPart[] = []
  const screen = render(
    <TrackingRoot send={event => sent.push(event)}>
      <AppVersionUpdater>
        <AppUpdateRibbon forceHide={forceHide} />
      </AppVersionUpdater>
    </TrackingRoot>,
  )
  // Lets the asynchronous check for an update finish, so that the reminder is on the screen before
  // a test goes on.
  await act(async () => {})
  // The asynchronous `act` also waits for the steps that follow the press, such as opening the
  // store page and writing the record.
  const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))
  // `names` is a function so that it reads the events at the time of the call, including those
  // sent after the start.
  return { screen, press, names: () => sent.map(event => event.name) }
}

/**
 * Undefined if there is no record.
 */
const count = () => JSON.parse(keyValues.get(UPDATE_REMINDER_KEY) ?? '{}').count

test('an accepted update is downloaded and then installed', async () => {
  jest.mocked(inAppUpdates.startFlexible).mockResolvedValue('started')
  const { screen, press, names } = await start()
  await press('Update')
  expect(names()).toEqual(['view_update_ribbon', 'click_update_ribbon'])
  expect(screen.queryByText('Update')).toBeNull()
  // The last call holds the listener of the ribbon mounted by this test. 41.7 is rounded down to
  // 41.
  act(() => jest.mocked(inAppUpdates.onDownload).mock.lastCall?.[0](41.7))
  expect(screen.getByText('Sedang memperbarui 41%')).toBeTruthy()
  act(() => jest.mocked(inAppUpdates.onDownloaded).mock.lastCall?.[0]())
  await press('Terapkan')
  expect(inAppUpdates.complete).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Terapkan')).toBeNull()
  // The 1 was written when the reminder was found to be due. Accepting the update leaves the
  // record as it is.
  expect(count()).toBe(1)
})

test('if the store cannot update the app, its page opens, and the reminders end', async () => {
  jest.mocked(inAppUpdates.startFlexible).mockRejectedValue(new Error('no store'))
  const { press } = await start()
  await press('Versi baru siap dicoba. Yuk!')
  expect(links.openURL).toHaveBeenCalledTimes(1)
  // The fallback to the store page also dismisses the reminder, which stores the full number of
  // reminders at once.
  expect(count()).toBe(3)
})

test('a screen can hide the reminder, but not the download', async () => {
  const { screen, names } = await start(true)
  // The view event depends on the reminder being due, not on its being visible, so it is sent even
  // with `forceHide`.
  expect(names()).toEqual(['view_update_ribbon'])
  expect(screen.queryByText('Update')).toBeNull()
  act(() => jest.mocked(inAppUpdates.onDownload).mock.lastCall?.[0](10))
  expect(screen.getByText('Sedang memperbarui 10%')).toBeTruthy()
})
