import { repairResult } from './repairResultLink'

const author = { __typename: 'User', id: 'u1', name: 'Ratna', picture: { url: 'r.jpg' } }
const short = { __typename: 'User', id: 'u1' }
const story = (id: string, more: object) => ({ __typename: 'Story', id, ...more })

test('an empty list of a page that comes as null is a list', () => {
  const page = { __typename: 'StoryCursor', edges: null, cursorInfo: { nextCursor: null } }
  const answer = { Find: { ...page } }
  repairResult(answer)
  expect(answer).toEqual({ Find: { ...page, edges: [] } })
})

test.each([
  [
    'stands later',
    [story('s1', { author }), story('s2', { author: short })],
    [story('s1', { author }), story('s2', { author })],
  ],
  [
    'was told in two pieces',
    [author, { ...short, about: 'Penulis' }, short],
    [author, { ...short, about: 'Penulis' }, { ...author, about: 'Penulis' }],
  ],
  [
    'stands within itself',
    story('s1', { title: 'Abu', author, next: { __typename: 'Story', id: 's1' } }),
    story('s1', { title: 'Abu', author, next: story('s1', { title: 'Abu' }) }),
  ],
  [
    'holds another shortened one',
    [author, story('s1', { author: short }), story('s1', {})],
    [author, story('s1', { author }), story('s1', { author })],
  ],
  ['was never told whole', [short], [short]],
])('a shortened record that %s is completed', (_, sent, whole) => {
  const answer = structuredClone(sent)
  repairResult(answer, new Map())
  expect(answer).toEqual(whole)
})
