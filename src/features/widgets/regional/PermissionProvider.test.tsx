import { act, renderHook } from '@testing-library/react-native'
import { appState } from '@/platform/appState'
import { links } from '@/platform/links'
import { location } from '@/platform/location'
import { type PermissionStatus, permissions } from '@/platform/permissions'
import { PermissionProvider, usePermission } from './PermissionProvider'

afterEach(() => jest.restoreAllMocks())

async function renderPermission(answer: PermissionStatus) {
  const phone = {
    check: jest.spyOn(permissions, 'check').mockResolvedValue(answer),
    request: jest.spyOn(permissions, 'request').mockResolvedValue('granted'),
    position: jest.spyOn(location, 'current').mockResolvedValue({ latitude: -6.2, longitude: 107 }),
    openSettings: jest.spyOn(links, 'openSettings').mockResolvedValue(),
    onFocus: jest.spyOn(appState, 'onFocus').mockReturnValue(() => {}),
  }
  const { result } = renderHook(usePermission, { wrapper: PermissionProvider })
  await act(async () => {})
  return { phone, result }
}

test.each([
  ['denied', 'granted', '-6.2', 0],
  ['blocked', 'blocked', '', 1],
  ['unavailable', 'unavailable', '', 0],
] as const)('a request while %s ends as %s', async (before, after, latitude, settingsOpened) => {
  const { phone, result } = await renderPermission(before)
  expect(phone.position).not.toHaveBeenCalled()
  await act(async () => result.current.requestLocation())
  expect(result.current).toMatchObject({ locationStatus: after, locationDetail: { latitude } })
  expect(phone.openSettings).toHaveBeenCalledTimes(settingsOpened)
})

test('on return to the app, a failed request keeps the position, and a withdrawn permission is noticed', async () => {
  const { phone, result } = await renderPermission('granted')
  const returnToApp = () => act(async () => phone.onFocus.mock.lastCall?.[0]())
  phone.position.mockRejectedValue(new Error('timeout'))
  await returnToApp()
  // On focus the app must not ask to enable the location, or the question would reappear after each "no".
  expect(phone.position.mock.calls.map(([options]) => options?.mayAskToSwitchOn)).toEqual([
    true,
    false,
  ])
  expect(result.current).toMatchObject({
    locationDetail: { latitude: '-6.2', longitude: '107' },
    gettingLocation: false,
  })
  phone.check.mockResolvedValue('denied')
  await returnToApp()
  expect(result.current.locationStatus).toBe('denied')
})
