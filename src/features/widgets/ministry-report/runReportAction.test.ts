/*
 * Runs report actions against a small store and a fake `fetch`, whose responses the test releases
 * by hand. `send` starts an action and returns a function that answers its request, so a test can
 * choose the order in which responses arrive. This is how the races between pages, refreshes and
 * months are reproduced.
 */
import { type MinistryReportAction, noReports } from './MinistryReportContext'
import { runReportAction } from './runReportAction'

/** A store whose requests are pending until the test responds. */
function setUp() {
  const requests: { url: string; respond: (response: object) => void }[] = []
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      url => new Promise(respond => requests.push({ url: String(url), respond } as never)),
    )
  const store = { state: noReports }
  const send = (action: MinistryReportAction) => {
    // The index of the request that this action is about to make. The request must start
    // synchronously, since `send(first)(…)` answers it at once. An action that makes no request
    // must not be answered.
    const position = requests.length
    // The action gets the state as it was when sent, while its updates apply to the store's state
    // at that moment. The provider's `setState` works the same way.
    const done = runReportAction(action, store.state, next => {
      store.state = next(store.state)
    })
    return (body: unknown, status = 200) => {
      const text = typeof body === 'string' ? body : JSON.stringify(body)
      requests[position].respond(new Response(text, { status }))
      return done
    }
  }
  // The part after "/ministries", so the expected paths don't depend on the configured host.
  return { store, send, paths: () => requests.map(({ url }) => url.split('/ministries')[1]) }
}

afterEach(() => jest.restoreAllMocks())

const sortType = 'DEFAULT'
const first = { type: 'findAllReport', args: { sortType } } as const
const refresh = { type: 'findAllReport', args: { sortType, shouldRefetch: true } } as const
const more = { type: 'fetchMoreAllReport', args: { sortType } } as const
/**
 * The name takes the place of a whole report. Without `next` it is the last page.
 */
const page = (name: string, next?: number) => ({
  edges: [name],
  cursor_info: { has_more: Boolean(next), next_page: next },
})

test('each sort order is fetched separately, and stored pages aren’t fetched again', async () => {
  const { store, send, paths } = setUp()
  // No list is stored yet, so there is no next page and no request.
  send(more)
  await send(first)(page('a', 2))
  // This response is held back until the other sort order has been stored, to show that neither
  // overwrites the other.
  const respondToMore = send(more)
  await send({ type: 'findAllReport', args: { sortType: 'SCORE_ASC' } })(page('z', 2))
  await respondToMore(page('b'))
  // Nothing is left to fetch: page "b" was the last one, and the first page is already stored.
  send(more)
  send(first)
  expect(paths()).toEqual([
    '/report?size=10&page=1',
    '/report?size=10&page=2',
    '/report?size=10&page=1&sort_type=SCORE_ASC',
  ])
  expect(store.state.dataByCursor).toMatchObject({
    DEFAULT: { loading: false, data: { edges: ['a', 'b'] } },
    SCORE_ASC: { data: { edges: ['z'] } },
  })
})

test('a page that arrives after a refresh is discarded', async () => {
  const { store, send } = setUp()
  await send(first)(page('old', 2))
  const respondToMore = send(more)
  // The refresh replaces the list that the pending page was meant to extend, so "late" must not be
  // appended to "new".
  await send(refresh)(page('new', 2))
  await respondToMore(page('late'))
  expect(store.state.dataByCursor.DEFAULT).toEqual({ loading: false, data: page('new', 2) })
})

// The rows are a message with a good status, a complete page with a bad status, a body that isn't
// JSON, an object without `edges`, and a null body. Only the first shows the service's own text.
test.each([
  [{ message: 'Sedang dihitung' }, 200, 'Sedang dihitung'],
  [{ ...page('b'), error: 'gateway' }, 502, 'Ada kendala di server kami'],
  ['<html>', 503, 'Ada kendala di server kami'],
  [{}, 200, 'Ada kendala di server kami'],
  [null, 200, 'Ada kendala di server kami'],
])(
  'the response %j with %d is an error that leaves the list unchanged',
  async (body, status, message) => {
    const { store, send } = setUp()
    await send(first)(page('a'))
    await send(refresh)(body, status)
    // `toEqual` ignores the undefined `next_page`, which is lost when the body is turned into
    // JSON.
    expect(store.state.dataByCursor.DEFAULT).toEqual({
      loading: false,
      data: page('a'),
      error: new Error(message),
    })
  },
)

test('months that are fetched in parallel are all stored, and a slug is encoded as one segment', async () => {
  const { store, send, paths } = setUp()
  const fetchMonth = (period: number) =>
    send({ type: 'findReportBySlugAndPeriod', args: { slug: 'a/b', period } })
  // Both actions start from a state without months, and the later one is answered first. If an
  // update were built on that old state, storing month 2 would drop month 5.
  const [second, fifth] = [fetchMonth(2), fetchMonth(5)]
  await fifth({ dimension_scores: [], overall_score: 50 })
  await second({ dimension_scores: [], overall_score: 20 })
  expect(paths()[0]).toBe('/a%2Fb/report/period/2')
  expect(store.state.dataBySlugAndPeriod['a/b']).toMatchObject({
    2: { data: { overall_score: 20 } },
    5: { data: { overall_score: 50 } },
  })
})
