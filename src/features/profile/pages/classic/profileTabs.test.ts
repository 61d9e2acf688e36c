import { getTabIndex, tabNameIndex } from './profileTabs'

test.each([
  [{}, 'konten'],
  [{ 0: 'menyukai' }, 'suka'],
  [{ 0: 'menyukai', query: '?tab=komentar' }, 'komentar'],
  [{ query: 'tab=suka' }, 'suka'],
  [{ 0: 'komentar', query: 'tab=suka&tab=konten' }, 'komentar'],
  [{ 0: 'komentar', query: 'tab=lain' }, 'konten'],
])('the route %j opens %s', (params, name) => {
  expect(tabNameIndex[getTabIndex(params)]).toBe(name)
})
