/*
 * Tests `Tracker` with its real cache, and `BatchTracker` with a mocked `fetch`, on fake timers.
 * The cache's values live in `keyValues`, outside the tracker, so a second `start()` within a test
 * behaves like a restart of the app on the same phone. Tests that involve the alias service
 * advance the clock in steps around the limit of 1000 ms that `start` passes to the tracker.
 */
import { setString } from '@/core/data/store'
import { keyValues } from '@/platform/keyValues'
import { AppTrackerCache } from './AppTrackerCache'
import { BatchTracker } from './BatchTracker'
import { Tracker } from './Tracker'
import type { EventRecord, LinkerRecord } from './trackerRecords'

const MINUTE = 60 * 1000

/**
 * Collects the event records in `sent` and the linker records in `linked` instead of sending them.
 * The default `fetchAliasID` returns undefined, so such a tracker learns no alias from the
 * service.
 */
function start({ fetchAliasID = jest.fn(), version = '1:V0' } = {}) {
  const sent: EventRecord[] = []
  const linked: LinkerRecord[] = []
  const tracker = new Tracker(
    new AppTrackerCache(),
    record => sent.push(record),
    fetchAliasID,
    async record => linked.push(record),
    {
      getBrowser: () => ({ name: null, version: null }),
      getDevice: () => ({
        id: 'phone',
        model: 'M',
        brand: 'B',
        carrier: 'NO SIM',
        screenWidth: '412',
        screenHeight: '892.5',
      }),
      getOS: () => ({ name: 'android', version: '14' }),
    },
    'app',
    version,
    1000,
  )
  return { tracker, sent, linked, sessions: () => sent.map(record => record.session_id) }
}

beforeEach(() => {
  // The fixed clock makes session and timeout calculations repeatable, and the emptied store makes
  // each test start like a new installation.
  jest.useFakeTimers({ now: 1_000_000_000_000 })
  for (const key of keyValues.keys()) keyValues.remove(key)
})
afterEach(() => jest.useRealTimers())

test('the first start creates an identity and stores it', async () => {
  const { tracker } = start()
  const identity = await tracker.init(null, null, 'phone')
  expect(identity).toEqual({
    userAliasId: expect.stringMatching(/^[\da-f-]{36}$/),
    cookieId: 'phone',
    userId: null,
  })
  expect(await start().tracker.init(null, null, 'phone')).toEqual(identity)
})

test.each<[string, () => Promise<{ user_alias_id?: string }>, string]>([
  ['a known alias', async () => ({ user_alias_id: ' known ' }), 'known'],
  ['no alias', async () => ({}), 'old'],
  ['a failure', () => Promise.reject(new Error('down')), 'old'],
  [
    'an alias too late',
    () => new Promise(done => setTimeout(done, 1001, { user_alias_id: 'late' })),
    'old',
  ],
])(
  'the identity after a login, when the alias service returns %s',
  async (_, fetchAlias, alias) => {
    // The stored alias is what the login falls back to. Only a usable answer within the limit
    // replaces it, and it is trimmed: ' known ' becomes 'known'. The late answer needs 1001 ms,
    // just over the limit, and the 2000 ms below cover both.
    setString('web_tracker_userAliasId', 'old')
    const login = start({ fetchAliasID: jest.fn(fetchAlias) }).tracker.init('7', null, 'phone')
    await jest.advanceTimersByTimeAsync(2000)
    expect(await login).toEqual({ userAliasId: alias, cookieId: 'phone', userId: '7' })
  },
)

describe('the next reader on the same phone', () => {
  // Reader 1 logs in, gets the alias 'first' and logs out, and a guest after a restart still has
  // that alias. Reader 2 must not inherit it, because the server stores channels and history under
  // the alias. The login therefore proposes a new random one, and uses it when the service gives
  // no answer within 1000 ms.
  async function shareThePhone(fetchAlias: () => Promise<{ user_alias_id?: string }>) {
    const fetchAliasID = jest.fn().mockResolvedValueOnce({ user_alias_id: 'first' })
    const { tracker, linked } = start({ fetchAliasID })
    await tracker.init(null, null, 'phone')
    await tracker.init('1', null, 'phone')
    await tracker.logout()
    const guest = await start().tracker.init(null, null, 'phone')
    expect(guest).toMatchObject({ userAliasId: 'first', userId: null })

    fetchAliasID.mockImplementation(fetchAlias)
    const login = tracker.init('2', null, 'phone')
    await jest.advanceTimersByTimeAsync(1000)
    const proposal = fetchAliasID.mock.lastCall?.[0].user_alias_id
    expect(proposal).toMatch(/^[\da-f-]{36}$/)
    expect((await login).userAliasId).toBe(proposal)
    return { tracker, proposal, fetchAliasID, linked }
  }
  const aliasAfterRestart = async () =>
    (await start().tracker.init(null, null, 'phone')).userAliasId

  test('gets a new alias when the service fails, and keeps it', async () => {
    const { tracker, proposal, fetchAliasID } = await shareThePhone(async () => {
      throw new Error('down')
    })
    expect(await aliasAfterRestart()).toBe(proposal)
    // A later event of the same reader must not lead to another random alias: the last request
    // still carries the first proposal.
    await tracker.track('login', null, null, {}, '2')
    expect(fetchAliasID.mock.lastCall?.[0].user_alias_id).toBe(proposal)
  })

  test('gets the known alias from a late response, too, and keeps it when a later request hangs', async () => {
    // The answer takes 1500 ms, so the login has already returned with the proposal after 1000 ms.
    // The 500 ms below let the answer arrive, which reaches the listener once. A further 1000 ms
    // end the wait for the request that never settles, and 'second' has to survive that.
    const { tracker, fetchAliasID, linked } = await shareThePhone(
      () => new Promise(done => setTimeout(done, 1500, { user_alias_id: 'second' })),
    )
    const listener = jest.fn()
    tracker.onChange(listener)
    fetchAliasID.mockImplementation(() => new Promise(() => {}))
    const event = tracker.track('login', null, null, {}, '2')
    await jest.advanceTimersByTimeAsync(500)
    expect(listener.mock.calls).toMatchObject([[{ userAliasId: 'second', userId: '2' }]])
    await jest.advanceTimersByTimeAsync(1000)
    await event
    expect(tracker.alias()).toBe('second')
    expect(await aliasAfterRestart()).toBe('second')
    expect(linked.at(-1)).toMatchObject({ user_alias_id: 'second', user_id: '2' })
  })

  test('gets no alias that the service returns only after the logout', async () => {
    const { tracker, proposal } = await shareThePhone(
      () => new Promise(done => setTimeout(done, 1500, { user_alias_id: 'second' })),
    )
    // The logout happens 1000 ms after the login began and the answer arrives at 1500 ms, when it
    // no longer belongs to the current reader.
    await tracker.logout()
    await jest.advanceTimersByTimeAsync(500)
    expect(tracker.alias()).toBe(proposal)
  })
})

test('a session lasts as long as events are sent, and ends after a pause or an update of the app', async () => {
  const { tracker, sessions } = start()
  await tracker.init(null, null, 'phone')
  // Two events at the same moment must share one new session rather than create one each.
  await Promise.all([tracker.track('page_view'), tracker.track('login')])
  jest.advanceTimersByTime(29 * MINUTE)
  await tracker.track('click_share')
  // By now 58 minutes have passed since the first event, but no pause was longer than 29, so the
  // session goes on. The pause of 31 minutes starts the second session, and the new app version
  // the third.
  jest.advanceTimersByTime(29 * MINUTE)
  await tracker.track('click_share')
  const [first, ...others] = sessions()
  expect(others).toEqual([first, first, first])
  jest.advanceTimersByTime(31 * MINUTE)
  await tracker.track('click_share')
  tracker.setAppVersion('1:v2')
  await tracker.track('click_share')
  expect(new Set(sessions()).size).toBe(3)
})

test('the record has its fields in order, without undefined ones', async () => {
  const { tracker, sent } = start()
  await expect(tracker.track('page_view')).rejects.toThrow('Tracker.init should have been called')
  await tracker.init('7', null, 'phone')
  tracker.setCurrentTheme('on')
  await tracker.track(
    'click_share',
    'home',
    null,
    { dark_mode: 1, a: 2 },
    null,
    '/a',
    null,
    'b',
    '9',
    5,
  )
  await tracker.logout()
  await tracker.track('page_view', 'home')
  // The round trip through JSON removes undefined fields, as the request body does, so the checks
  // below see what would be sent.
  const [event, view] = sent.map(record => JSON.parse(JSON.stringify(record)))
  expect(Object.keys(event).join()).toBe(
    'current_url,prev_url,url_query_string,initial_referrer,page_type,event_type,card_type,' +
      'event_context,app_lib,lib_version,user_alias_id,user_id,session_id,cookie_id,is_logged_in,' +
      'screen_height,screen_width,article_id,app_version,browser,os,os_version,device_brand,' +
      'device_model,device_carrier,timestamp,device_id,user_agent',
  )
  // The tracker replaces the value 1 of `dark_mode` by the current theme, and the field keeps its
  // place.
  expect(Object.entries(event.event_context)).toEqual([
    ['dark_mode', 'on'],
    ['a', 2],
  ])
  expect(view).toMatchObject({ prev_url: null, is_logged_in: false, cookie_id: 'phone' })
  for (const absent of ['current_url', 'article_id', 'user_id'])
    expect(view).not.toHaveProperty(absent)
})

test('the linker service gets each new session, and each login and logout within a session', async () => {
  const { tracker, linked } = start()
  await tracker.init(null, null, 'phone')
  await tracker.track('page_view')
  // A subscription id that appears in the middle of a session causes no linker record by itself.
  // The next record, at the login, is the first to carry it, so four steps after the start give
  // three records.
  setString('web_tracker_oneSignalPlayerID', 'push')
  await tracker.track('page_view')
  await tracker.track('login', null, null, {}, '7')
  await tracker.logout()
  await jest.advanceTimersByTimeAsync(0)
  expect(linked.map(record => [record.onesignal_id, record.user_id])).toEqual([
    ['__APP_NULL__', null],
    ['push', '7'],
    ['push', undefined],
  ])
})

describe('batches', () => {
  const sizes = () =>
    jest.mocked(fetch).mock.calls.map(([, options]) => JSON.parse(String(options?.body)).length)

  function queue(count: number, event = {}) {
    global.fetch = jest.fn().mockRejectedValue(new Error('offline'))
    const batches = new BatchTracker()
    for (let index = 0; index < count; index++) batches.track(event as EventRecord)
    return batches
  }

  test('25 events are sent per interval, and no request when none are queued', () => {
    queue(60)
    // The interval is 10 seconds: nothing is sent at 9999 ms and 25 events at 10000. The next two
    // intervals send 25 and 10, and the remaining ones find an empty queue.
    jest.advanceTimersByTime(9999)
    expect(sizes()).toEqual([])
    jest.advanceTimersByTime(1)
    expect(sizes()).toEqual([25])
    jest.advanceTimersByTime(50000)
    expect(sizes()).toEqual([25, 25, 10])
  })

  test('a flush sends everything at once', () => {
    queue(60).flushBatchTrack()
    // A full interval later there are still three requests, so the flush has emptied the queue.
    jest.advanceTimersByTime(10000)
    expect(sizes()).toEqual([25, 25, 10])
  })

  test('a flush sets keepalive only up to the limit of the browser', async () => {
    const keepalives = () => jest.mocked(fetch).mock.calls.map(([, options]) => options?.keepalive)
    // Browsers allow 64 KiB for the bodies of all pending keepalive requests together. Each batch
    // of 25 events takes about 25.6 kB, so two fit with 51 kB, and a third would bring the total
    // to 77 kB.
    const batches = queue(75, { url_query_string: 'a'.repeat(1000) })
    batches.flushBatchTrack()
    expect(keepalives()).toEqual([true, true, false])
    // Lets the failed requests settle. Their share of the limit must be released even after a
    // failure, or the small batch below would go without keepalive.
    await jest.advanceTimersByTimeAsync(0)
    batches.track({} as EventRecord)
    batches.flushBatchTrack()
    expect(keepalives().at(-1)).toBe(true)
  })
})
