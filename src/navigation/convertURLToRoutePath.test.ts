import { settings } from '@/settings'
import { convertURLToRoutePath } from './convertURLToRoutePath'

const own = `https://www.${settings.OWN_WEB_HOST}/dewi/banjir?ref=a`

test.each([
  [own, '/dewi/banjir?ref=a'],
  ['https://a.id/😀\uD83D', '/browser?url=https%3A%2F%2Fa.id%2F%F0%9F%98%80%EF%BF%BD'],
  ['https://a.id/x?y=1&z', '/browser?url=https%3A%2F%2Fa.id%2Fx%3Fy%3D1%26z'],
  [
    `https://share.id/?u=${own}`,
    `/browser?url=${encodeURIComponent(`https://share.id/?u=${own}`)}`,
  ],
])('%s', (url, path) => {
  expect(convertURLToRoutePath(url)).toBe(path)
})
