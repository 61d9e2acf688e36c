import { setString } from '@/core/data/store'
import { crashReporter } from '@/platform/crashReporter'
import { settings } from '@/settings'
import { _handleOpenURL } from './DeepLinkingInitiator'

const own = `https://${settings.OWN_WEB_HOST}`
const dynamic = `https://${settings.DYNAMIC_LINK_HOST}`

beforeEach(() => {
  jest.useFakeTimers()
  setString('redirect-configs', '{broken')
})
afterEach(() => jest.useRealTimers())

function open(url: string) {
  const setPath = jest.fn()
  _handleOpenURL({ url }, setPath)
  jest.advanceTimersByTime(999)
  expect(setPath).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  return setPath.mock.calls.flat()
}

test.each<[url: string, path: string]>([
  ['lorvanta://ani/cerita', 'ani/cerita'],
  ['lorvanta:/profile/edit', 'profile/edit'],
  ['lorvanta://lorvantatech/cerita', 'lorvantatech/cerita'],
  [`${own}/ani/cerita.amp`, 'ani/cerita'],
  [`${own}/amp/ani/cerita.uc`, 'ani/cerita'],
  [`${own}/ampuh/cerita`, 'ampuh/cerita'],
  [`${own}/ani/cerita#12-kata`, 'ani/cerita?scrollToIndex=12'],
  [`${own}/ani/cerita?a=1#12-kata`, 'ani/cerita?a=1&scrollToIndex=12'],
  [`${own}/ani/cerita#-kata`, 'ani/cerita'],
  [own, '/'],
  [`${own}/?utm=x`, '/?utm=x'],
  [`${own}/HalalLiving`, 'topic/halal-living'],
  [`${own}/halalliving?a=1`, 'halalliving?a=1'],
  [`${own}/promo/lebaran?a=1`, 'promo/lebaran?a=1'],
  [`${own}/page/tentang?a=1#isi`, 'page/tentang?a=1#isi'],
  [`${dynamic}/?link=${encodeURIComponent(`${own}/ani/cerita`)}&apn=x`, 'ani/cerita'],
])('%s sets the path %s after a second', (url, path) => expect(open(url)).toEqual([path]))

test('the stored redirects override the built-in ones', () => {
  setString(
    'redirect-configs',
    JSON.stringify([['haji2025', { from: 'Haji2025', to: 'topic/haji' }]]),
  )
  expect(open(`${own}/haji2025`)).toEqual(['topic/haji'])
  expect(open(`${own}/halalliving`)).toEqual(['topic/halal-living'])
})

test('an unknown URL is reported, and a link of the attribution service is ignored', () => {
  const { message } = jest.mocked(crashReporter)
  message.mockClear()
  expect(open(`https://${settings.ATTRIBUTION_LINK_HOST}/abc`)).toEqual([])
  expect(message).not.toHaveBeenCalled()
  expect(open('https://lain.test/x')).toEqual([])
  expect(message).toHaveBeenCalledWith('Deeplink redirect failed: https://lain.test/x', {
    level: 'warning',
  })
})

test('crash reports contain no token, but the page gets it', () => {
  const { message } = jest.mocked(crashReporter)
  message.mockClear()
  const query = 'email=a&token=s3cret'
  expect(open(`${own}/reset-password?${query}`)).toEqual([`reset-password?${query}`])
  expect(JSON.stringify(message.mock.calls)).toContain('email=a&token=')
  expect(JSON.stringify(message.mock.calls)).not.toContain('s3cret')
})
