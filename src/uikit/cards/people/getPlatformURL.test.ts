import { getPlatformURL } from './getPlatformURL'

test.each([
  ['https://x.id/p?id=1&b=2', 'https://x.id/p?id=1&b=2'],
  ['x.id/p', 'https://x.id/p'],
  ['x.id/?u=http://a.id', 'https://x.id/?u=http://a.id'],
])('the in-app browser opens %s as %s', (address, opened) => {
  const [path, query] = getPlatformURL(address).split('?')
  expect(path).toBe('/browser')
  expect([...new URLSearchParams(query)]).toEqual([['url', opened]])
})
