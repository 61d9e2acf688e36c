import { settings } from '@/settings'
import { getScreenURL } from './BrowserScreenProps'
import { toLoadableURL } from './InAppBrowser'
import { getHeaders, isNativePath, withSource } from './InternalWebViewPage'

const host = settings.OWN_WEB_HOST

test.each([
  ['https://a.test/x', 'https://a.test/x'],
  ['http://a.test', 'http://a.test'],
  ['ftp://a.test/x', 'https://a.test/x'],
  ['intent://a.test/x#Intent;scheme=foo://b', 'https://a.test/x#Intent;scheme=foo'],
  ['javascript:alert(1)', undefined],
  ['javascript://%0aalert(1)', 'https://%0aalert(1)'],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['a.test/x', undefined],
  ['', undefined],
])('%j is shown as %s', (url, address) => {
  expect(toLoadableURL(url)).toBe(address)
})

test.each([
  [{ query: 'url=https%3A%2F%2Fa.test%2F%3Fb%3D1%26c%3D2' }, 'https://a.test/?b=1&c=2'],
  [{ query: 'url=a&url=b' }, ''],
  [{ query: 5 }, ''],
  [undefined, ''],
])('the screen parameters %j lead to the URL %j', (params, address) => {
  expect(getScreenURL({ params })).toBe(address)
})

test.each([
  ['https://a.test/page/x', 'https://a.test/page/x?lrvsource=app'],
  ['https://a.test/page/x?lrvsource=app?lrvsource=app', 'https://a.test/page/x?lrvsource=app'],
  ['https://a.test/page/x?id=5?lrvsource=app', 'https://a.test/page/x?id=5&lrvsource=app'],
  ['https://a.test/page/x#isi', 'https://a.test/page/x?lrvsource=app#isi'],
  ['', ''],
])('%j is requested as %j', (url, requested) => {
  expect(withSource(url)).toBe(requested)
})

test.each([
  ['production', `https://${host}/page/x`, true],
  ['preview', `https://${host}/page/x`, true],
  ['production', `http://${host}/page/x`, false],
  ['preview', `http://${host}/page/x`, false],
  ['staging', `http://${host}/page/x`, true],
  ['production', `https://jahat.test/?u=https://${host}/page/x`, false],
  ['production', `https://${host}.jahat.test/page/x`, false],
  ['production', `https://${host}@jahat.test/page/x`, false],
] as const)('in %s the token goes to %s: %s', (stage, url, isSent) => {
  expect(getHeaders(url, 'rahasia', stage)).toEqual(
    isSent ? { Authorization: 'Bearer rahasia' } : undefined,
  )
  expect(getHeaders(url, '', stage)).toBeUndefined()
})

test.each([
  ['/dewi/banjir-1a', true],
  ['/dewi', true],
  ['/', false],
  ['/a/b/c/d', false],
  ['/page/tentang', false],
  ['/event/pameran', false],
  ['/subscription', false],
  ['/pagelaran/x', true],
  ['/dewi/100%-asli', false],
])('the app has a screen for %s: %s', (path, isNative) => {
  expect(isNativePath(path)).toBe(isNative)
})
