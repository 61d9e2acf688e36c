import { settings } from '@/settings'
import { getLinkTarget } from './getLinkTarget'

const own = `https://${settings.OWN_WEB_HOST}`

test.each([
  ['/topic/film', { path: '/topic/film' }],
  [`${own}/topic/film?a=1`, { path: '/topic/film?a=1' }],
  ['https://mitra.example/a', { outsideURL: 'https://mitra.example/a' }],
  [`https://mitra.example/?u=${own}/a`, { outsideURL: `https://mitra.example/?u=${own}/a` }],
  ['//mitra.example/a', {}],
  ['intent://scan#Intent;end', {}],
  [null, {}],
])('%s leads to %j', (link, target) => {
  expect(getLinkTarget(link)).toEqual(target)
})
