import {
  cleanLorvantaFullUrl,
  getExternalUrlType,
  isFacebookVideoUrl,
  isLorvantaPageUrl,
  isLorvantaStory,
  isLorvantaUrl,
  matchFacebookPosts,
  matchFacebookURL,
  matchFacebookVideos,
  matchInstagramURL,
  matchNwsUrl,
  matchTiktokURL,
  matchYoutubeURL,
  transformFacebookPermalink,
} from '.'
import { ownSitePattern } from './ownSiteLinks'

jest.mock('@/settings', () => ({
  settings: {
    ...jest.requireActual('@/settings').settings,
    OWN_WEB_HOST: 'own.test',
    RELEASE_STAGE: 'staging',
    NWS_HOST: 'nws.test',
  },
}))

type Cases = [url: string | null | undefined, result: unknown][]

const tables: [(url: string | null | undefined) => unknown, Cases][] = [
  [
    isLorvantaUrl,
    [
      ['https://www.m.own.test/a/b', 'https://www.m.own.test/'],
      ['http://own.test/', 'http://own.test/'],
      ['lihat https://own.test/a', false],
      ['https://own.test', false],
      ['https://ownxtest/a', false],
      ['https://m2.own.test/a', false],
      ['', false],
      [undefined, false],
    ],
  ],
  [
    isLorvantaPageUrl,
    [
      ['https://own.test/page/tentang', 'https://own.test/page/'],
      ['https://own.test/ani/cerita', false],
    ],
  ],
  [
    isLorvantaStory,
    [
      ['https://own.test/ani/cerita-1', true],
      ['https://OWN.test/Topic/bola', true],
      ['https://own.test/topic/bola', false],
      ['https://own.test/collection-catalogue/x', false],
      ['https://own.test/ani/response/cerita', false],
      ['https://own.test/ani/liked/', false],
      ['https://own.test/ani', false],
      ['https://own.test/ani/', false],
      ['https://jahat.test/own.test/ani/cerita', false],
      ['https://not-own.test/ani/cerita', false],
      [null, false],
    ],
  ],
  [
    cleanLorvantaFullUrl,
    [
      ['https://own.test/ani/cerita/full', 'https://own.test/ani/cerita'],
      ['https://own.test/full/cerita/full?a', 'https://own.test/full/cerita'],
      ['https://own.test/ani/full-time-1a', 'https://own.test/ani/full-time-1a'],
      ['https://own.test/ani', 'https://own.test/ani'],
      [null, null],
    ],
  ],
  [
    matchYoutubeURL,
    [
      ['https://youtu.be/abcdefghi-_', 'abcdefghi-_'],
      ['https://www.youtube.com/watch?list=x&v=abcdefghijk&t=3', 'abcdefghijk'],
      ['youtube.com/shorts/abcdefghijk?si=1', 'abcdefghijk'],
      ['https://m.youtube.com/watch?v=abcdefghijk', false],
      [' https://youtu.be/abcdefghijk', false],
      ['', false],
    ],
  ],
  [
    matchInstagramURL,
    [
      ['lihat https://www.Instagram.com/p/Xy/ ya', 'https://www.Instagram.com/p/Xy/ ya'],
      ['http://instagr.am/reel/a', 'http://instagr.am/reel/a'],
      ['https://instagram.com/p/Xy', false],
    ],
  ],
  [matchTiktokURL, [['https://www.tiktok.com/@a/video/1', 's://www.tiktok.com/@a/video/1']]],
  [
    matchNwsUrl,
    [
      ['(https://a.b.nws.test/x?y=1 z', 'https://a.b.nws.test/x?y=1'],
      ['https://nws.test', 'https://nws.test'],
    ],
  ],
  [
    matchFacebookURL,
    [
      ['https://m.facebook.com/ani/posts/123', 'facebook.com/ani/posts/123'],
      ['https://www.facebook.com/watch/?v=123&a=b', 'facebook.com/watch/?v=123'],
      ['https://fb.watch/abc/', 'fb.watch/abc/'],
      ['https://www.facebook.com/ani', false],
    ],
  ],
  [matchFacebookPosts, [['https://facebook.com/ani/videos/123', false]]],
  [matchFacebookVideos, [['https://facebook.com/ani/posts/123', false]]],
  [
    isFacebookVideoUrl,
    [
      ['https://web.facebook.com/ani/videos/12', 'ani/videos/12'],
      ['https://www.facebook.com/ani/posts/12', ''],
      ['https://own.test/videos/12', false],
    ],
  ],
  [
    getExternalUrlType,
    [
      ['https://own.test/ani/cerita?v=https://youtu.be/abcdefghijk', 'lorvanta-url'],
      ['https://youtu.be/abcdefghijk', 'youtube-url'],
      ['https://business.facebook.com/ani', 'facebook-url'],
      ['https://lain.test', undefined],
      [null, undefined],
    ],
  ],
  [
    transformFacebookPermalink,
    [
      [
        'https://m.facebook.com/permalink.php?story_fbid=1&id=2',
        'https://www.facebook.com/2/posts/1',
      ],
      ['https://facebook.com/permalink.php?story_fbid=1&id=2&id=3', undefined],
      ['https://facebook.com/permalink.php?id=2', undefined],
    ],
  ],
]

describe.each(tables)('%p', (test_, cases) => {
  test.each(cases)('%s gives %p', (url, result) => expect(test_(url)).toBe(result))
})

test.each<[string, boolean, boolean]>([
  ['https://www.m.own.test/a', true, true],
  ['https://m3.own.test/a', true, false],
  ['https://penguji:rahasia@m3.own.test/a', true, false],
  ['https://jahat.test?@m1.own.test/a', false, false],
  ['https://jahat.test#@m1.own.test/a', false, false],
  ['https://jahat.test\\@m1.own.test/a', false, false],
  ['https://jahat.test/?u=https://own.test/a', false, false],
])(
  '%s belongs to the own site in a test build: %p, in a public one: %p',
  (url, ofTest, ofPublic) => {
    expect(ownSitePattern('staging').test(url)).toBe(ofTest)
    expect(ownSitePattern('preview').test(url)).toBe(ofPublic)
  },
)
