import { transformRouteToPath } from './transformRouteToPath'

test.each([
  [{ name: 'Tab' }, '/'],
  [{ name: 'Tab', screen: 'Newest' }, '/newest'],
  [{ name: 'Tab', screen: 'ForYou' }, undefined],
  [{ name: 'Profile', params: { author: 'dewi', query: 'a=1' } }, '/dewi'],
  [{ name: 'Profile', params: { author: 'dewi', 0: 'lainnya' } }, undefined],
  [
    { name: 'RunningNewsDetail', params: { slug: 'a b', quickStoryID: '2' } },
    '/breakingnews/a%20b',
  ],
  [{ name: 'QuickStoryImageLightbox', params: { slug: 'gempa' } }, '/breakingnews/gempa'],
  [{ name: 'SpecialCollection', params: { 0: 'pilihan' } }, '/lorvanta-plus/kategori/pilihan'],
  [{ name: 'DetailStory', params: { author: 'dewi' } }, undefined],
  [{ name: 'ServerDown' }, undefined],
])('the path of %j is %s', (route, path) => {
  expect(transformRouteToPath(route)).toBe(path)
})
