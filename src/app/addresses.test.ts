import { findFocusedRoute } from '@react-navigation/native'
import { setString } from '@/core/data/store'
import { isOwnSite, resolveAddress, toAppPath } from '@/core/resolveAddress'
import { getPathData } from '@/navigation/getPathData'
import { settings } from '@/settings'
import { getStateFromLink } from './reimagined/addresses'
import { pathOptions } from './reimagined/pathOptions'

const host = settings.OWN_WEB_HOST
const own = `https://${host}`
const options = pathOptions('Tab')

beforeAll(() =>
  setString(
    'redirect-configs',
    JSON.stringify([
      ['/lama', { from: '/Lama', to: '/topic/baru' }],
      ['peta-lama', { from: 'peta-lama', to: 'page/peta' }],
    ]),
  ),
)

/** The route that an address opens in the default interface and in the classic one, with its parameters. */
function opened(address: string) {
  const { path } = resolveAddress(address)
  if (path === undefined) return []
  const state = getStateFromLink(path, options)
  const route = state && findFocusedRoute(state)
  const found = getPathData(path)
  return [
    { name: route?.name, ...route?.params },
    { name: found?.screen ?? found?.name, ...found?.params },
  ]
}

const story = { name: 'DetailStory', author: 'Dewi', slug: 'banjir-1a' }
test.each([
  `${own}/Dewi/banjir-1a`,
  `http://www.${host}/Dewi/banjir-1a`,
  `https://m.${host}/Dewi/banjir-1a/`,
  `https://www.m.${host}/Dewi/banjir-1a`,
  `https://penguji:rahasia@m3.${host}/Dewi/banjir-1a`,
  `HTTPS://WWW.${host.toUpperCase()}/Dewi/banjir-1a`,
  `  ${own}/Dewi/banjir-1a\n`,
  `${host}/Dewi/banjir-1a`,
  `www.${host}//Dewi/banjir-1a`,
  `${own}/amp/Dewi/banjir-1a`,
  `${own}/Dewi/banjir-1a.amp`,
  `${own}/Dewi/banjir-1a.uc#12-kata`,
  `https://${settings.DYNAMIC_LINK_HOST}/?apn=x&link=${encodeURIComponent(`${own}/Dewi/banjir-1a`)}`,
  'lorvanta://Dewi/banjir-1a',
  'Lorvanta:///Dewi/banjir-1a',
  `lorvanta://www.${host}/Dewi/banjir-1a`,
  '/Dewi/banjir-1a',
])('%s opens the story in both interfaces', address => {
  for (const shown of opened(address)) expect(shown).toMatchObject(story)
  expect(opened(address)).toHaveLength(2)
})

const inWebView = (page: string) => ({
  name: 'InternalBrowser',
  query: `url=${encodeURIComponent(`${settings.PUBLIC_LORVANTA_HOST}/${page}`)}`,
})
test.each<[address: string, shown: object, inClassic?: object]>([
  [own, { name: 'Home' }],
  [`${own}/?utm_source=wa`, { name: 'Home' }],
  [`${own}/amp`, { name: 'Home' }],
  [`${own}/Dewi/banjir-1a.amp?a=1#b`, { ...story, query: 'a=1' }],
  [`${own}/HalalLiving?a=1`, { name: 'TopicDetail', slug: 'halal-living', query: 'a=1' }],
  [`${own}/editors-pick`, { name: 'UserContent' }],
  [`${own}/top-news/gempa`, { name: 'RunningNewsDetail', slug: 'gempa' }],
  [`${own}/Lama/`, { name: 'TopicDetail', slug: 'baru' }],
  [`${own}/peta-lama`, inWebView('page/peta')],
  [`https://m.${host}/page/peta?titik=5#isi`, inWebView('page/peta?titik=5#isi')],
  ['/page/about', inWebView('page/about')],
  [`${own}/promo/lebaran?a=1`, inWebView('promo/lebaran/app')],
  [`${own}/subscription/paket`, inWebView('subscription/paket')],
  [`${own}/pagelaran/x`, { name: 'DetailStory', author: 'pagelaran' }],
  [`${own}/a/b/c/d`, { name: 'NotFound' }, {}],
])('%s opens %j', (address, shown, inClassic = shown) => {
  expect(opened(address)).toMatchObject([shown, inClassic])
})

test.each([
  ['https://mitra.example/a?b=1&c=2#d'],
  [`https://mitra.example/?u=${own}/a`],
  [`https://mitra.example/${own}/a`],
  [`https://${host.split(':')[0]}.jahat.test/a`],
  [`https://${host}@jahat.test/a`],
  [`https://jahat.test\\@${host}/a`],
  [`https://jahat.test?@m1.${host}/a`],
  [`https://cdn.${host}/a/b`],
  ['mailto:redaksi@lorvanta.example'],
  ['tel:+62811'],
  ['mitra.example/a', 'https://mitra.example/a'],
])('%s is the address of another site or app', (address, outsideURL = address) => {
  expect(resolveAddress(address)).toEqual({ outsideURL })
  expect(toAppPath(address)).toBe(`/browser?url=${encodeURIComponent(outsideURL)}`)
  expect(isOwnSite(address)).toBe(false)
})

test.each([
  'javascript:alert(1)',
  'intent://scan/#Intent;scheme=zxing;end',
  'data:text/html,a',
  '//mitra.example/a',
  'https://',
  'mailto:',
  'lihat di sini',
  `lihat ${own}/a`,
  `https://${settings.DYNAMIC_LINK_HOST}/?link=a&link=b`,
  '',
  null,
  undefined,
])("%s can't be opened", address => {
  expect(resolveAddress(address)).toEqual({})
  expect(toAppPath(address)).toBeUndefined()
})
