import { repairResult } from './repairResultLink'

const author = { __typename: 'User', id: 'u1', name: 'Ratna', picture: { url: 'r.jpg' } }
const short = { __typename: 'User', id: 'u1' }
const story = (id: string, more: object) => ({ __typename: 'Story', id, ...more })

test('`edges` that are null become an empty list', () => {
  const page = { __typename: 'StoryCursor', edges: null, cursorInfo: { nextCursor: null } }
  const result = { Find: { ...page } }
  repairResult(result)
  expect(result).toEqual({ Find: { ...page, edges: [] } })
})

test.each([
  [
    'after a complete copy gets its fields',
    [story('s1', { author }), story('s2', { author: short })],
    [story('s1', { author }), story('s2', { author })],
  ],
  [
    'after two copies with different fields gets the fields of both',
    [author, { ...short, about: 'Penulis' }, short],
    [author, { ...short, about: 'Penulis' }, { ...author, about: 'Penulis' }],
  ],
  [
    'inside its complete copy gets only the plain values',
    story('s1', { title: 'Abu', author, next: { __typename: 'Story', id: 's1' } }),
    story('s1', { title: 'Abu', author, next: story('s1', { title: 'Abu' }) }),
  ],
  [
    'gets its fields, even if its complete copy contains another shortened record',
    [author, story('s1', { author: short }), story('s1', {})],
    [author, story('s1', { author }), story('s1', { author })],
  ],
  ['without a complete copy stays as it is', [short], [short]],
])('a shortened record %s', (_, sent, whole) => {
  const result = structuredClone(sent)
  repairResult(result, new Map())
  expect(result).toEqual(whole)
})
