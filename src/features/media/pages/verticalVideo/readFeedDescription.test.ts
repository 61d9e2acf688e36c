import { buildQueryString } from '../../video/buildQueryString'
import { readFeedDescription } from './readFeedDescription'

test('the variables of a card’s list are read back unchanged', () => {
  const filter = { topicSlug: 'kopi & teh?', includePinned: true }
  const variables = { cursor: null, size: 12, cursorType: 'BEFORE', filter } as const
  expect(readFeedDescription(`?${buildQueryString({ type: 'FindAll', variables })}`)).toMatchObject(
    { type: 'FindAll', ...variables },
  )
})

test.each([
  undefined,
  'type=Nonsense&size=0&filter=[1]',
  'type=&size=-3&filter=null',
  'size=banyak&filter={"open":&cursorType=SIDEWAYS',
  'filter=7',
])('the query %s gives the defaults', query => {
  const { type, size, cursorType, filter } = readFeedDescription(query)
  expect([type, size, cursorType, filter]).toEqual(['Detail', 10, 'BEFORE', undefined])
})
