import { getCollectionFlags } from './collectionFlags'

const ago = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString()
const old = { isPinned: false, createdAt: ago(240), lastStoryAddedAt: null }

test.each([
  ['made just under three days ago', { createdAt: ago(71.9) }, ['NEW']],
  ['made three days ago', { createdAt: ago(72) }, []],
  ['made ahead of the phone’s clock', { createdAt: ago(-5) }, ['NEW']],
  ['with an unreadable date', { createdAt: 'kemarin' }, []],
  ['with a story from just under eight hours ago', { lastStoryAddedAt: ago(7.9) }, ['UPDATED']],
  ['with a story from eight hours ago', { lastStoryAddedAt: ago(8) }, []],
  ['pinned and new', { isPinned: true, createdAt: ago(1) }, ['PINNED', 'NEW']],
])('the flags of a collection %s', (_, collection, flags) => {
  expect([...getCollectionFlags({ ...old, ...collection })]).toEqual(flags)
})
