import { settings } from '@/settings'
import { Base62 } from './Base62'
import { getStoryIDFromSlug } from './GetStoryIDFromSlug'
import { getUrlDomain } from './getUrlDomain'
import { getStorySlug } from './LorvantaView'
import { getEmbedTarget } from './useOpenEmbedPage'

const site = `https://${settings.OWN_WEB_HOST}`
const encoded = encodeURIComponent

test.each([
  ['https://a.b.c/p', 'b.c'],
  ['https://w.x.yy.zz', 'x.yy.zz'],
  ['b.c', 'b.c'],
  ['x.y.z:80/p', 'y.z'],
  ['https://bank.test:x@jahat.test/', 'jahat.test'],
  ['https://jahat.test#.bank.test/', 'jahat.test'],
  ['https://jahat.test?.bank.test/', 'jahat.test'],
  ['https://jahat.test\\.bank.test/', 'jahat.test'],
  ['https:\\\\jahat.test/@bank.test', 'jahat.test'],
  ['https:/jahat.test/', 'jahat.test'],
  ['ht\ntps://jahat.test/', 'jahat.test'],
  ['contoh.test/?u=https://lain.test', 'contoh.test'],
  ['', ''],
])('%j belongs to %s', (url, domain) => {
  expect(getUrlDomain(url)).toBe(domain)
})

test.each([
  ['https://embed.peta.test/a', 'https://peta.test/a'],
  ['https://lain.test/peta/embed.php?id=5', 'https://lain.test/peta/embed.php?id=5'],
])('the page of the embed %s is %s', (url, page) => {
  expect(getEmbedTarget(url)).toBe(`/browser?url=${encoded(page)}`)
})

test.each([
  [`${site}/dewi/banjir-1a?x=/b/c`, 'banjir-1a'],
  [`http://www.${settings.OWN_WEB_HOST}/dewi/banjir-1a/full`, 'banjir-1a'],
  [`${site}/dewi`, ''],
  [`${site}/dewi/`, ''],
  ['https://lain.test/dewi/banjir-1a', ''],
])('the story at %s has the slug %j', (url, slug) => {
  expect(getStorySlug(url)).toBe(slug)
})

test.each([
  [`${site}/dewi/banjir-1a`, '98'],
  [`${site}/dewi/banjir-1a/full`, '98'],
  [`${site}/dewi/banjir-1a/full?x=1`, '98'],
  [`${site}/budi9/full-time-skor-1a`, '98'],
  [`${site}/dewi/banjir-10`, '10'],
  [`${site}/dewi/banjir-7n42DGM5Tflk9n8mt7Fhc7`, '340282366920938463463374607431768211455'],
  [`${site}/dewi/`, null],
  [`${site}/dewi/tanpa-nomor`, null],
  [undefined, null],
])('%s contains the story’s id %s', async (url, id) => {
  expect(await getStoryIDFromSlug(url)).toBe(id)
})

test('a short id is decoded to the same number', () => {
  expect(Base62.decode('zz')).toBe('3843')
  expect([0, 61, 62, 3843, 29_000_104_729n].map(id => Base62.decode(Base62.encode(id)))).toEqual([
    '0',
    '61',
    '62',
    '3843',
    '29000104729',
  ])
})
