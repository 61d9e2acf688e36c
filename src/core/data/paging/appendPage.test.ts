import { appendPage } from './appendPage'

const response = (cursor: string, edges: object[] | null) => ({ List: edges && { cursor, edges } })

test.each([
  ['a record that is already in the list', [{ id: 'b' }, { id: 'c' }], '2', [{ id: 'c' }]],
  ['entries without an id', [{ object: 1 }, { object: 2 }], '2', [{ object: 1 }, { object: 2 }]],
  [
    'an entry for a record that is already in the list',
    [
      { objectType: 'STORY', objectID: 'a' },
      { objectType: 'STORY', objectID: 'b' },
    ],
    '2',
    [{ objectType: 'STORY', objectID: 'b' }],
  ],
  [
    'a search hit that is already in the list',
    [{ object: { __typename: 'Story', id: 'a' } }, { object: { __typename: 'Video', id: 'a' } }],
    '2',
    [{ object: { __typename: 'Video', id: 'a' } }],
  ],
  ['no page', null, '1', []],
])('joins a next page with %s', (_name, next, cursor, added) => {
  const cached = [
    { id: 'a' },
    { id: 'b' },
    { objectType: 'STORY', objectID: 'a' },
    { object: { __typename: 'Story', id: 'a' } },
    { object: 0 },
  ]
  const joined = appendPage('List')(response('1', cached), { fetchMoreResult: response('2', next) })
  expect(joined).toEqual(response(cursor, [...cached, ...added]))
})
