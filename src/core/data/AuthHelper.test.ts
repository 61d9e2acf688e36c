import { crashReporter } from '@/platform/crashReporter'
import { googleSignIn } from '@/platform/googleSignIn'
import { keyValues } from '@/platform/keyValues'
import { fakeFetch, type Reply } from '@/testing/fakeFetch'
import { AuthHelper } from './AuthHelper'
import { mmkvAdapter, SCHEMA_VERSION, STORAGE_NAMESPACE } from './mmkvAdapter'
import { RouteNavigationService } from './RouteNavigationService'

const MINUTE = 60 * 1000
const setItem = jest.fn(async () => true)
const tracker = { cache: { setItem } }
const reported = () => JSON.stringify(jest.mocked(crashReporter.exception).mock.calls)
const session = () => ['access_token', 'refresh_token', 'expires_at'].map(keyValues.get)
const newSession = { access_token: 'a2', refresh_token: 'r2', expires_at: '2099-01-01T00:00:00Z' }

function signIn(minutesLeft: number, refreshToken = 'r1') {
  keyValues.set('access_token', 'a1')
  keyValues.set('refresh_token', refreshToken)
  keyValues.set('expires_at', new Date(Date.now() + minutesLeft * MINUTE).toISOString())
}

beforeEach(() => {
  keyValues.keys().forEach(keyValues.remove)
  jest.clearAllMocks()
})

describe('refreshing the session', () => {
  test.each([
    [31, false, 0],
    [31, true, 1],
    [29, false, 1],
    [-5, false, 1],
  ])('with %i minutes left, forced %s: %i requests', async (minutesLeft, force, count) => {
    const requests = fakeFetch(() => ({ body: newSession }))
    signIn(minutesLeft)
    const reply = await AuthHelper.refreshingAccessToken(tracker, force)
    expect(requests).toHaveLength(count)
    expect(reply).toEqual(count ? newSession : undefined)
    if (count) expect(requests[0].body).toEqual({ refresh_token: 'r1', app: 10001 })
  })

  test('getFreshAccessToken refreshes an expired token, and returns the old one if that fails', async () => {
    signIn(-5)
    fakeFetch(() => ({ status: 503, body: {} }))
    expect(await AuthHelper.getFreshAccessToken(tracker)).toBe('a1')
    fakeFetch(() => ({ body: newSession }))
    expect(await AuthHelper.getFreshAccessToken(tracker)).toBe('a2')
  })

  test('without a session no request is sent', async () => {
    const requests = fakeFetch(() => ({ body: newSession }))
    expect(await AuthHelper.refreshingAccessToken(tracker, true)).toBeNull()
    expect(requests).toHaveLength(0)
  })

  test('simultaneous calls share one request', async () => {
    const requests = fakeFetch(() => ({ body: newSession }))
    signIn(0)
    const refresh = () => AuthHelper.refreshingAccessToken(tracker)
    expect(await Promise.all([refresh(), refresh()])).toEqual([newSession, newSession])
    expect(requests).toHaveLength(1)
    expect(session()).toEqual(['a2', 'r2', newSession.expires_at])
    expect(AuthHelper.refreshInFlight).toBeNull()
  })

  test.each<[string, Reply, boolean]>([
    ['a void session', { status: 400, body: { error: { code: '410' } } }, false],
    ['a temporary failure', { status: 500, body: { error: { code: 500 } } }, true],
    ['an incomplete response', { body: { access_token: 'secret', refresh_token: 'secret' } }, true],
    ['a page instead of JSON', { body: '<html>r1</html>' }, true],
    ['an echo of the token', { status: 400, body: { error: { message: 'r1 unknown' } } }, true],
  ])('a refresh with %s rejects, and no report has a token', async (_name, reply, isKept) => {
    fakeFetch(() => reply)
    signIn(0)
    await expect(AuthHelper.refreshingAccessToken(tracker)).rejects.toMatchObject({
      refreshToken: 'r1',
    })
    expect(session()[1]).toBe(isKept ? 'r1' : undefined)
    expect(setItem.mock.calls).toEqual(isKept ? [] : [['web_tracker_userId', null]])
    expect(crashReporter.exception).toHaveBeenCalled()
    expect(reported()).not.toMatch(/r1|secret/)
  })

  test.each<[string, Reply]>([
    ['new tokens', { body: newSession }],
    ['a rejection', { status: 401, body: { error: { code: 401 } } }],
  ])('a response with %s is discarded after another login', async (_name, reply) => {
    fakeFetch(() => {
      signIn(60, 'of-somebody-else')
      return reply
    })
    signIn(0)
    expect(await AuthHelper.refreshingAccessToken(tracker)).toBeNull()
    expect(session().slice(0, 2)).toEqual(['a1', 'of-somebody-else'])
  })

  test('the tokens of a response are stored even if it arrives after the timeout', async () => {
    jest.useFakeTimers()
    fakeFetch(() => new Promise(resolve => setTimeout(resolve, 6000, { body: newSession })))
    signIn(0)
    const error = AuthHelper.refreshingAccessToken(tracker).catch(error => error)
    await jest.advanceTimersByTimeAsync(5000)
    expect(await error).toBe('Refresh Token Timeout')
    await jest.advanceTimersByTimeAsync(1000)
    jest.useRealTimers()
    expect(session()[0]).toBe('a2')
    expect(crashReporter.exception).toHaveBeenCalledTimes(1)
  })
})

describe('an account service that never responds', () => {
  beforeEach(() => {
    jest.useFakeTimers()
    signIn(5)
    global.fetch = (_address, options) =>
      new Promise((_resolve, reject) =>
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      )
  })
  afterEach(() => jest.useRealTimers())

  test('doesn’t block later refreshes', async () => {
    AuthHelper.refreshingAccessToken(tracker).catch(() => {})
    await jest.advanceTimersByTimeAsync(MINUTE)
    fakeFetch(() => ({ body: newSession }))
    expect(await AuthHelper.refreshingAccessToken(tracker)).toEqual(newSession)
  })

  test('doesn’t prevent a logout', async () => {
    const resetStore = jest.fn(async () => [])
    void AuthHelper.logout({ resetStore })
    expect(session()).toEqual([undefined, undefined, undefined])
    await jest.advanceTimersByTimeAsync(MINUTE)
    expect(resetStore).toHaveBeenCalled()
  })
})

describe('requireLogin', () => {
  const { navigationRef } = RouteNavigationService
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {})
  const loginRef = () => JSON.parse(keyValues.get('LOGIN_REF') ?? 'null')
  const openFrom = async (name: string, params?: object, options?: object) => {
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
    jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'k', name, params })
    AuthHelper.requireLogin(options)
    await Promise.resolve()
  }

  test('stores a tab as the tab container with its screen', async () => {
    await openFrom('ForYou')
    expect(loginRef()).toEqual({
      expiresAt: expect.any(Number),
      route: { routeName: 'Tab', params: { screen: 'ForYou' } },
    })
    expect(loginRef().expiresAt - Date.now()).toBeGreaterThan(23 * MINUTE)
    expect(loginRef().expiresAt - Date.now()).toBeLessThanOrEqual(24 * MINUTE)
    expect(navigate).toHaveBeenCalledWith('Login', { shouldStay: false })
  })

  test('stores any other screen with its parameters', async () => {
    await openFrom('DetailStory', { slug: 'a' }, { requestRegister: true, shouldStay: true })
    expect(loginRef().route).toEqual({ routeName: 'DetailStory', params: { slug: 'a' } })
    expect(navigate).toHaveBeenCalledWith('Register', { shouldStay: true })
  })

  test('does nothing on the login screen', async () => {
    await openFrom('Login')
    expect(loginRef()).toBeNull()
    expect(navigate).not.toHaveBeenCalled()
  })
})

describe('logging out', () => {
  const client = { resetStore: jest.fn(async () => []) }
  const entries = mmkvAdapter(STORAGE_NAMESPACE, SCHEMA_VERSION)

  test.each([
    ['with a response', () => ({ status: 500, body: '' })],
    [
      'without a connection',
      () => {
        throw new TypeError('Network request failed')
      },
    ],
  ])('a logout %s removes the session and the stored results', async (_name, respond) => {
    const requests = fakeFetch(respond)
    signIn(60)
    await entries.setItem('menu', 'menu')
    globalThis.lorvantaTest.calls.length = 0
    await AuthHelper.logout(client)
    await Promise.resolve()
    expect(requests[0].headers.Authorization).toBe('Bearer a1')
    expect(session()).toEqual([undefined, undefined, undefined])
    expect(await entries.getItem('menu')).toBeNull()
    expect(client.resetStore).toHaveBeenCalled()
    expect(googleSignIn.signOut).toHaveBeenCalled()
    expect(globalThis.lorvantaTest.callsOf('cookies')).toHaveLength(1)
  })
})
