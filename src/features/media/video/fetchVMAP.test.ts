import { fakeFetch } from '@/testing/fakeFetch'
import { fetchVMAP } from './fetchVMAP'

const address = 'https://ads.test/vmap.xml'
const schedule = (tag: string) => `<vmap:VMAP><vmap:AdTagURI>${tag}</vmap:AdTagURI></vmap:VMAP>`
const targeting = new Map<string, unknown>([
  ['CHANNEL', 'a&b'],
  ['TOPIC', [['liga', 'satu']]],
])
const targetingQuery = 'cust_params=CHANNEL%3Da%2526b%26TOPIC%3Dliga%252Csatu'

test.each([
  [schedule('https://a.test/'), 200, schedule(`https://a.test/?${targetingQuery}`)],
  [schedule('https://a.test/?x=1'), 200, schedule(`https://a.test/?x=1&amp;${targetingQuery}`)],
  [
    schedule('\n<![CDATA[ https://a.test/?x=1 ]]>\n'),
    200,
    schedule(`<![CDATA[https://a.test/?x=1&${targetingQuery}]]>`),
  ],
  ['<VAST version="3.0"/>', 200, address],
  [schedule('https://a.test/').slice(0, -5), 200, address],
  ['Bad Gateway', 502, undefined],
])('the response %j with status %i gives the ads %j', async (body, status, adSource) => {
  fakeFetch(() => ({ status, body }))
  expect(await fetchVMAP(address, targeting)).toBe(adSource)
})
