import { act, renderHook } from '@testing-library/react-native'
import { outage } from '@/core/data/parkedOperations'
import { getString, setString } from '@/core/data/store'
import { type AppStateName, appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { clearImageCaches } from '@/platform/images'
import { network } from '@/platform/network'
import { FeatureFlagConstant } from '@/shell/flags'
import { trackerInstance } from '@/tracking/trackerInstance'
import { useStartUp } from './useStartUp'

jest.mock('@/platform/images', () => ({ clearImageCaches: jest.fn(async () => {}) }))
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock('@/platform/fonts', () => ({ fonts: { load: async () => {} } }))

const identity = { userAliasId: 'alias-1', cookieId: 'c', userId: null }
const replies: Record<string, unknown> = {}
let changeState = (_: AppStateName) => {}

beforeEach(() => {
  for (const path of Object.keys(replies)) delete replies[path]
  jest.spyOn(device, 'isEmulator').mockResolvedValue(true)
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changeState = listener
    return () => {}
  })
  jest.spyOn(trackerInstance, 'init').mockImplementation(async () => {
    trackerInstance.userIdentity = identity
    return identity
  })
  jest.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    const path = Object.keys(replies).find(end => String(url).endsWith(end))
    if (!path) throw new TypeError('Failed to fetch')
    return new Response(JSON.stringify(replies[path]))
  })
})

const settle = () => act(async () => new Promise(resolve => setTimeout(resolve, 20)))

async function start() {
  const { result } = renderHook(useStartUp)
  const first = result.current
  await settle()
  return { first, now: () => result.current }
}
const isReimagined = ({ featureFlags }: ReturnType<typeof useStartUp>) =>
  featureFlags.isActive(FeatureFlagConstant.REIMAGINE)

test('the first screen waits for the stored flags, but not for a request', async () => {
  setString('ff-server:alias-1', '[["reimagine",false]]')
  const { first, now } = await start()
  expect([first.appReady, isReimagined(first)]).toEqual([false, true])
  expect(now()).toMatchObject({ appReady: true, isEmulator: true })
  expect(isReimagined(now())).toBe(false)
})

test('the app starts without an identity, and after an error', async () => {
  trackerInstance.userIdentity = null
  jest.mocked(trackerInstance.init).mockRejectedValue(new Error('no'))
  jest.mocked(device.isEmulator).mockRejectedValue(new Error('no'))
  const { now } = await start()
  expect(now()).toMatchObject({ appReady: true, isEmulator: false })
})

test('the tables of the configuration service are stored in the expected format', async () => {
  replies['/site-whitelist'] = [{ siteName: 'a' }, { siteName: 5 }, null]
  replies['/url-redirect'] = [{ from: 'Promo-A', to: 'topic/y' }]
  await start()
  expect(getString('whitelist-site')).toBe('["a"]')
  expect(getString('redirect-configs')).toBe('[["promo-a",{"from":"Promo-A","to":"topic/y"}]]')
  replies['/url-redirect'] = [{ to: 'x' }]
  await start()
  expect(getString('redirect-configs')).toContain('promo-a')
})

describe('on a return to the app', () => {
  const comeBack = async () => {
    act(() => changeState('active'))
    await settle()
  }

  test('new flags are stored, and reach the screens only with the next change of progress', async () => {
    setString('ff-server:alias-1', '')
    replies['/feature-flags'] = [
      { name: 'reimagine', value: { staging: false } },
      { name: 'other', value: {} },
    ]
    const { now } = await start()
    await comeBack()
    expect(getString('ff-server:alias-1')).toBe('[["reimagine",false],["other",null]]')
    expect(isReimagined(now())).toBe(true)
  })

  test.each([
    [{ showBlockBanner: true }, true],
    [{ showBlockBanner: true, deviceId: 'another' }, false],
    [{ showBlockBanner: false, maintenance: true }, false],
  ])('the app status %j closes the app: %s', async (status, isClosed) => {
    replies['/app-status'] = status
    const { now } = await start()
    await comeBack()
    expect(now().showBlockBanner).toBe(isClosed)
    expect(outage.page).toBe('maintenance' in status ? 'Maintenance' : 'ServerDown')
  })

  test('pictures older than an hour are removed once, and only with a connection', async () => {
    setString('storeDateTime', String(Date.now() - 3600001))
    const isConnected = jest.spyOn(network, 'isConnected').mockResolvedValue(false)
    await start()
    await comeBack()
    expect(clearImageCaches).not.toHaveBeenCalled()
    isConnected.mockResolvedValue(true)
    await comeBack()
    await comeBack()
    expect(clearImageCaches).toHaveBeenCalledTimes(1)
  })
})
