/*
 * Checks where links lead: the own site to in-app paths or the internal web view, other web
 * addresses to the browser view, and other schemes or incomplete addresses to undefined.
 */
import { settings } from '@/settings'
import { toLinkTarget } from './toLinkTarget'

const site = `https://www.${settings.OWN_WEB_HOST}`

// The own address in another site's query must not make that link count as the own site.
it.each([
  [`${site}/redaksi/gempa-cianjur`, '/redaksi/gempa-cianjur'],
  [
    `${site}/page/about`,
    `/internal-webview?url=${encodeURIComponent(`${site}/page/about`)}?lrvsource=app`,
  ],
  ['https://example.org/a?b=1', '/browser?url=https%3A%2F%2Fexample.org%2Fa%3Fb%3D1'],
  [`https://example.org/?next=${site}/`, expect.stringMatching(/^\/browser\?url=/)],
  ['/topic/gempa', '/topic/gempa'],
  ['//example.org', undefined],
  ['javascript:alert(1)', undefined],
  ['intent://scan/#Intent;scheme=zxing;end', undefined],
  ['lorvanta://menu', undefined],
  ['https://', undefined],
  ['', undefined],
])('opens %s at %s', (href, target) => {
  expect(toLinkTarget(href)).toEqual(target)
})
