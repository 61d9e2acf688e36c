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
    'comes later',
    [story('s1', { author }), story('s2', { author: short })],
    [story('s1', { author }), story('s2', { author })],
  ],
  [
    'came in two parts',
    [author, { ...short, about: 'Penulis' }, short],
    [author, { ...short, about: 'Penulis' }, { ...author, about: 'Penulis' }],
  ],
  [
    'is inside itself',
    story('s1', { title: 'Abu', author, next: { __typename: 'Story', id: 's1' } }),
    story('s1', { title: 'Abu', author, next: story('s1', { title: 'Abu' }) }),
  ],
  [
    'contains another shortened one',
    [author, story('s1', { author: short }), story('s1', {})],
    [author, story('s1', { author }), story('s1', { author })],
  ],
  ['never came complete', [short], [short]],
])('a shortened record that %s gets its fields', (_, sent, whole) => {
  const result = structuredClone(sent)
  repairResult(result, new Map())
  expect(result).toEqual(whole)
})
