import { navigatePushToPath } from './navigatePushToPath'

const story = (slug: string) => ({
  key: 'k',
  name: 'DetailStory',
  params: { author: 'dewi', slug, shadow: undefined, query: 'old' },
})

function open(path: string, current?: { key: string; name: string; params: object }) {
  const navigation = {
    navigate: jest.fn(),
    dispatch: jest.fn(),
    ...(current && { getCurrentRoute: () => current }),
  }
  navigatePushToPath(path, navigation)
  return [...navigation.navigate.mock.calls, ...navigation.dispatch.mock.calls]
}

test('if the story is already open, only its query is updated', () => {
  expect(open('/dewi/a?ref=rel', story('a'))).toEqual([
    [{ type: 'SET_PARAMS', payload: { params: { author: 'dewi', slug: 'a', query: 'ref=rel' } } }],
  ])
})

test.each([
  ['another story', story('b')],
  ['an unknown screen', undefined],
])('the story is pushed above %s', (_, current) => {
  expect(open('/dewi/a', current)).toMatchObject([
    [{ type: 'PUSH', payload: { name: 'DetailStory', params: { author: 'dewi', slug: 'a' } } }],
  ])
})

test('a tab is opened inside its route, and the screens above it close', () => {
  expect(open('/?a=1', story('a'))).toEqual([
    ['Tab', { screen: 'Home', params: { query: 'a=1' } }, { pop: true }],
  ])
})

test('a web page opens above another one', () => {
  const query = 'url=https%3A%2F%2Fa.id'
  const shown = { key: 'k', name: 'ExternalBrowser', params: { query } }
  expect(open(`/browser?${query}`, shown)).toMatchObject([[{ type: 'SET_PARAMS' }]])
  expect(open('/browser?url=b', shown)).toMatchObject([[{ type: 'PUSH' }]])
})

test('an unknown path opens nothing', () => {
  expect(open('/a/b/c/d')).toEqual([])
})
