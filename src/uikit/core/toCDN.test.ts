/*
 * Checks how a kit built from an asset address and a picture prefix rewrites picture addresses and
 * finds its bundled assets. One shared instance serves the tests, except for the one about invalid
 * prefixes, which constructs its own. The table passes argument lists to `toCDN` and compares
 * complete addresses, so the order of the transformations counts too.
 */
import { NativeUIKit } from './NativeUIKit'

const kit = new NativeUIKit(
  'https://cdn.kit.id/uikit-assets/',
  () => null,
  undefined,
  'https://cdn.kit.id/image/upload/fl_progressive,fl_lossy,c_fill',
)
/**
 * The methods are called without their instance from here on, so they must not rely on the
 * receiver of the call.
 */
const { toCDN, getUrl, getStyles } = kit
const on = (host: string, path: string) => `https://${host}${path}`
/**
 * Repeats the path of the prefix given to the kit above; the two have to change together.
 */
const base = '/image/upload/fl_progressive,fl_lossy,c_fill'

/**
 * A tuple type, so a case may leave out trailing arguments and get the defaults, quality 'good'
 * and width 640.
 */
type Arguments = Parameters<typeof toCDN>

test.each<[string, Arguments, string]>([
  [
    'defaults',
    [on('cdn.kit.id', '/image/upload/v123/abc.jpg')],
    `${base},q_auto:good,w_640/v123/abc.webp`,
  ],
  [
    'ratio after width',
    [on('cdn.kit.id', '/image/upload/v123/abc.jpg'), 'best', 320, [1, 1]],
    `${base},q_auto:best,w_320,ar_1:1/v123/abc.webp`,
  ],
  [
    'blur first, also when 0',
    [on('cdn.kit.id', '/image/upload/v123/abc.jpg'), 'good', 250, undefined, 0, false, true],
    `${base},e_blur:0,q_auto:good,w_250/v123/abc.webp`,
  ],
  [
    'kept extension',
    [on('a.b.net', '/image/upload/v1/abc.png'), 'best', 640, undefined, undefined, true],
    `${base},q_auto:best,w_640/v1/abc.png`,
  ],
  [
    'gif',
    [on('cdn.kit.id', '/image/upload/v1/a.gif'), 'best'],
    `${base},q_auto:best,w_640/v1/a.gif`,
  ],
  [
    'own transformation dropped',
    [
      on('cdn.kit.id', '/image/poster/fl_progressive,q_auto:best/v5/abc.def.jpg'),
      'best',
      480,
      [16, 9],
    ],
    '/image/poster/fl_progressive,fl_lossy,c_fill,q_auto:best,w_480,ar_16:9/v5/abc.def.webp',
  ],
  [
    'storage prefix',
    [on('cdn.kit.id', '/zelvar/image/upload/v123/abc.jpg'), 'best', 480],
    `${base},q_auto:best,w_480/v123/abc.webp`,
  ],
  [
    'no extension',
    [on('cdn.kit.id', '/image/upload/v123/abc')],
    `${base},q_auto:good,w_640/v123/abc.webp`,
  ],
  [
    'without version or transformation',
    [on('cdn.kit.id', '/image/upload/abc')],
    '/image/upload/abc.jpg',
  ],
  ['query', [on('cdn.kit.id', '/image/upload/v12/b.jpg?x=1')], '/image/upload/v12/b.jpg?x=1'],
  ['bare name', ['placeholder.jpg', 'best'], `${base},q_auto:best,w_640/placeholder.webp`],
  [
    'other host',
    [on('res.cloudinary.com', '/cloud/image/upload/v12/bar.jpg')],
    '/cloud/image/upload/v12/bar.jpg',
  ],
  ['port', [on('a.b.net:81', '/image/upload/v1/abc.jpg')], `${base},q_auto:good,w_640/v1/abc.webp`],
])('builds the address of a picture: %s', (_case, given, path) => {
  // The host is the same in each case, so a source on a.b.net, even with port 81, must come out on
  // cdn.kit.id.
  expect(toCDN(...given)).toBe(on('cdn.kit.id', path))
})

test('does not change addresses that it cannot parse', () => {
  // A bare name is accepted in lower case, as in the table, but not in capitals. The last address
  // has a host of only two parts.
  for (const source of ['', 'PLACEHOLDER.JPG', on('kit.id', '/image/upload/v1/abc.jpg')]) {
    expect(toCDN(source)).toBe(source)
  }
  expect(toCDN(undefined)).toBe('')
  expect(toCDN(null)).toBe('')
})

test('retainOriginalDomain keeps the host of the source, except for its top-level domain', () => {
  const source = on('pics.other.net', '/image/upload/v1/abc.jpg')
  // The null ratio and blur must add nothing to the transformation, just like undefined.
  expect(toCDN(source, 'best', 640, null, null, false, true)).toBe(
    on('pics.other.id', `${base},q_auto:best,w_640/v1/abc.webp`),
  )
})

test('throws an error for a prefix from which it cannot build addresses', () => {
  // Returns a function because `toThrow` has to make the call itself to catch the error.
  const withPrefix = (prefix: string) => () => new NativeUIKit('', () => null, undefined, prefix)
  const message = 'cdnDirectory must be a valid cloudinary file url prefix'
  expect(withPrefix('https://kit.id/image/upload')).toThrow(message)
  expect(withPrefix('https://cdn.kit.id/pictures')).toThrow(message)
})

test('finds pictures by their exact names', () => {
  const found = /^https:\/\/cdn\.kit\.id\/uikit-assets\/assets\/icons-mobile\/add-[\da-f]{32}\.png$/
  expect(getUrl('assets/icons-mobile/add.png')).toMatch(found)
  // Differences in case or folder must not match. 'constructor' exists on every plain object by
  // inheritance, so a lookup that ignores ownership would find it.
  for (const name of ['assets/icons-mobile/Add.png', 'assets/icons/add.png', 'constructor']) {
    expect(getUrl(name)).toBe('https://cdn.kit.id/uikit-assets/notfound')
  }
  // Cuts off the folders and the 32-digit hash, so new file contents do not break the test. The
  // "-js" stays, as it is no such hash.
  expect(getStyles().map(url => url.replace(/.*\/|-[\da-f]{32}/g, ''))).toEqual([
    'ima-sdk.css',
    'video-js.css',
  ])
})
