import { buildQueryString, type FeedVariables } from './buildQueryString'

test.each<[FeedVariables, string]>([
  [
    {
      type: 'FindAll',
      variables: { cursor: null, size: 10, cursorType: 'BEFORE', filter: { includePinned: true } },
    },
    'type=FindAll&size=10&cursorType=BEFORE&filter=%7B%22includePinned%22%3Atrue%7D',
  ],
  [
    {
      type: 'Search',
      variables: {
        sortType: 'RELEVANCE',
        cursor: '1',
        cursorType: 'PAGE',
        size: 4,
        query: "a&b? #c+'é",
      },
    },
    'type=Search&query=a%26b%3F%20%23c%2B%27%C3%A9&size=4&cursorType=PAGE&cursor=1&sortType=RELEVANCE',
  ],
])('describes the list %j', (feed, text) => expect(buildQueryString(feed)).toBe(text))
