import { ContentDataBuilderV2 } from './ContentDataBuilderV2'

test('every change returns a new record and does not mutate the old one', () => {
  const first = ContentDataBuilderV2()
  const wide = first.addConfig('FULL WIDTH')
  const labelled = wide.addLabel('PINNED').addLabel('TRENDING').addLabel('PINNED')
  const named = labelled.setAuthorName('Sari').addAuthorFlags('VERIFIED')

  expect([...first.configs]).toEqual([])
  expect([...first.addConfig('EMBED').configs]).toEqual(['EMBED'])
  expect([...named.configs]).toEqual(['FULL WIDTH'])
  expect([...named.labels]).toEqual(['PINNED', 'TRENDING'])
  expect([...named.removeLabel('PINNED').labels]).toEqual(['TRENDING'])
  expect(named.author).toMatchObject({ name: 'Sari', flags: new Set(['VERIFIED']) })
  expect(labelled.author).toMatchObject({ name: 'Sedang memuat...', flags: new Set() })
})

test.each([
  ['/a/b?x=1', '/a/b?ref=home'],
  ['', '?ref=home'],
])('the path %j opened from home becomes %j', (path, expected) => {
  const content = ContentDataBuilderV2().setPath(path).setPathRef('search').setPathRef('home')
  expect(content.path).toBe(expected)
})

test('setDate formats the date: relative within a day, and empty without a date', () => {
  const content = ContentDataBuilderV2()
  const hours = 60 * 60 * 1000
  expect(content.setDate(Date.now() - 3 * hours).date).toBe('3 jam')
  expect(content.setDate('2026-03-01T20:00:00Z').date).toBe('2 Mar 2026')
  expect(content.setDate('2026-03-01T20:00:00Z', { format: 'd/M' }).date).toBe('2/3')
  expect(content.setDate(null).date).toBe('')
})
