/*
 * Checks the helpers that recognise, take apart and build links, together with the picture
 * requests and the error texts. Most cases are rows of an input and its expected result. Addresses
 * on the platform's own website are built from the settings, so the tests hold for whichever host
 * is configured.
 */
import { settings } from '@/settings'
import { cleanUpLorvantaPaging } from './cleanUpLorvantaPaging'
import { errorInformation } from './errorInformation'
import { matchFileVideoURL, matchLorvantaDomain } from './fileMatchers'
import { generateIframelyURL } from './generateIframelyURL'
import { getPathAndSlug } from './getPathAndSlug'
import { getURLV3 } from './mediaImageURL'
import {
  matchFacebookURL,
  matchInstagramShortcode,
  matchInstagramURL,
  matchTwitterID,
  matchYoutubeURL,
} from './siteMatchers'
import { externalUrlRegex, fullUrlRegex } from './uikitConstants'
import { urlMatcher } from './urlMatcher'

const own = settings.OWN_WEB_HOST
/**
 * Eleven characters, the exact length that `matchYoutubeURL` requires.
 */
const id = 'dQw4w9WgXcQ'

test.each([
  [`https://www.youtube.com/watch?v=${id}`, 'youtube'],
  [`https://cdn.${own}/video/prod/a.mp4`, 'file'],
  [`https://cdn.${own}/image/poster/v1/a.jpg`, 'coverInternalVideo'],
  ['https://www.facebook.com/kabar/videos/123', 'facebook'],
  ['https://www.instagram.com/p/Cabc/', 'instagram'],
  ['https://twitter.com/kabar/status/12', 'twitter'],
  ['https://contoh.id/a.jpg', undefined],
])('%s is a link of kind %s', (url, kind) => {
  // `find` stops at the first matcher that accepts the URL, so the order of the entries in
  // `urlMatcher` counts too. A URL that none accepts gives undefined.
  expect(Object.entries(urlMatcher).find(([, matches]) => matches(url))?.[0]).toBe(kind)
})

// The rejected rows mark the limits: text before a YouTube link, an id of ten characters, a
// Facebook page without a post, and a host that merely begins with the platform's own.
test.each<[(url: string) => unknown, string, unknown]>([
  [matchYoutubeURL, `https://youtu.be/${id}?t=10`, id],
  [matchYoutubeURL, `https://www.youtube.com/watch?list=x&v=${id}`, id],
  [matchYoutubeURL, `lihat https://youtu.be/${id}`, null],
  [matchYoutubeURL, 'https://youtu.be/dQw4w9WgXc', null],
  [matchFacebookURL, 'https://m.facebook.com/watch?v=12', 'facebook.com/watch?v=12'],
  [matchFacebookURL, 'https://www.facebook.com/kabar', false],
  [matchInstagramURL, 'https://instagram.com/p/Cabc', false],
  [matchInstagramShortcode, 'https://instagram.com/kabar/reel/Cabc?x=1', 'Cabc'],
  [matchTwitterID, 'https://mobile.twitter.com/kabar/status/12?s=20', '12'],
  [matchFileVideoURL, 'https://a.id/b.MP4\nhttps://a.id/b.jpg', ['https://a.id/b.MP4']],
  [matchLorvantaDomain, `https://m.${own}/x`, true],
  [matchLorvantaDomain, `https://${own}`, true],
  [matchLorvantaDomain, `https://${own}.evil.example`, false],
])('%p of %s is %p', (match, url, result) => expect(match(url)).toEqual(result))

test('distinguishes the stories of the website from its other pages', () => {
  // The mobile host is accepted, and the query is left out of both path and slug.
  expect(getPathAndSlug(`https://m.${own}/kabar/banjir-1abc?x=1`)).toEqual([
    '/kabar/banjir-1abc',
    'banjir-1abc',
  ])
  // In turn: a reserved first segment, a slug that starts with "response/", no second segment, and
  // an empty one.
  for (const path of ['channel/news', 'kabar/response/a', 'kabar', 'kabar/']) {
    expect(getPathAndSlug(`https://${own}/${path}`)).toEqual([null, null])
  }
  expect(getPathAndSlug(undefined)).toEqual([null, null])
  // The ending "/full" is removed, but a number stays.
  expect(cleanUpLorvantaPaging('/kabar/banjir/full')).toBe('/kabar/banjir')
  expect(cleanUpLorvantaPaging('/kabar/banjir/5')).toBe('/kabar/banjir/5')
})

test('fullUrlRegex finds any link in a text, and externalUrlRegex only links to other sites', () => {
  // The platform's own link comes first, so finding the second one proves that the first was
  // skipped.
  const text = `Baca https://${own}/a atau https://contoh.id/b?c=1 ya`
  expect(fullUrlRegex.exec('lihat https://contoh.id/b?c=1 ya')?.[0]).toBe('https://contoh.id/b?c=1')
  expect(externalUrlRegex.exec(text)?.[0]).toBe('https://contoh.id/b?c=1')
})

// The base already has a query, which must be kept. The "&" inside the embedded URL has to be
// encoded, or `q=2` would become a parameter of the service itself.
test('encodes the address that the embed service gets', () => {
  expect(
    generateIframelyURL('https://e.id/oembed?a=1', 'k', 'https://x.id/?p=1&q=2', { s: '1' }),
  ).toBe('https://e.id/oembed?a=1&api_key=k&url=https%3A%2F%2Fx.id%2F%3Fp%3D1%26q%3D2&s=1')
})

test('requests a small picture to blur, unless ignoreBlurResize is set', () => {
  // The mock returns nothing; only the arguments it records matter.
  const toCDN = jest.fn()
  const image = { public_id: 'a', secure_url: 'https://a.b.id/image/upload/v1/a.jpg' }
  getURLV3({ toCDN, type: 'zoom', image, blur: true })
  getURLV3({ toCDN, type: 'zoom', image, blur: true, ignoreBlurResize: true })
  expect(toCDN.mock.calls).toEqual([
    [image.secure_url, 'best', 32, undefined, 160],
    [image.secure_url, 'best', 1024, undefined, 1000],
  ])
})

// The second, empty error must not affect the result.
test('explains a failed request by its first error', () => {
  const notFound = { extensions: { code: 'NotFound', message: 'story not found' } }
  expect(errorInformation({ graphQLErrors: [notFound, {}] }, true)).toEqual({
    errorTitle: 'Not Found',
    errorMessage: 'Perintah tidak dapat dilakukan karena data tidak dapat ditemukan.',
    errorGraphQL: '| story not found',
  })
  // Without a code the top-level message is the detail, and the title comes from the fallback row.
  expect(errorInformation({ graphQLErrors: [{ message: 'rusak' }] })).toMatchObject({
    errorTitle: 'Oops!',
    errorGraphQL: 'rusak',
  })
  expect(errorInformation({})).toMatchObject({ errorTitle: 'Oops!', errorGraphQL: '' })
})
