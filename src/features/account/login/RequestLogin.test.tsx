import { useApolloClient } from '@apollo/client/react'
import { useNavigation, useRoute } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { cache } from '@/core/data/client/cache'
import { gql } from '@/core/data/gql'
import { endUnfinishedLogin, keepLoginRefForRegistration } from '@/core/data/loginRef'
import { unauthenticatedOperations } from '@/core/data/parkedOperations'
import { getString, setString } from '@/core/data/store'
import { facebook } from '@/platform/facebook'
import { googleSignIn } from '@/platform/googleSignIn'
import { useTracking } from '@/tracking/layer'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { executeRetryAction } from './executeRetryAction'
import { type LoginRequests, RequestLogin } from './RequestLogin'

jest.mock('@apollo/client/react')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
  useRoute: jest.fn(),
}))
jest.mock('./executeRetryAction', () => ({ executeRetryAction: jest.fn() }))
jest.mock('@/tracking/layer')
jest.mock('@/tracking/TrackerProvider')

const session = { access_token: 'masuk', refresh_token: 'segar', expires_at: '2030-01-01' }
const credentials = { email: 'sari@lorvanta.example', password: 'Rahasia123' }
const story = { routeName: 'DetailStory', params: { slug: 'banjir' } }
const action = { actionName: 'FOLLOW', variables: { follow: { objectID: '1' } } }
const home = { routeName: 'Tab', params: { screen: 'Home' } }

const query = jest.fn()
const readerQuery = gql`{ FindCurrentUser { id } }`
const trackEvent = jest.fn()
const onSuccess = jest.fn()
const onError = jest.fn()
const navigation = {
  dispatch: jest.fn(),
  reset: jest.fn(),
  isFocused: jest.fn(),
  getState: () => ({ key: 'stack', routes: [{ key: 'Login-1' }] }),
}
let requests: LoginRequests

function open(shouldGoBack = true, replacesScreen = false) {
  return render(
    <RequestLogin
      shouldGoBack={shouldGoBack}
      replacesScreen={replacesScreen}
      onSuccess={onSuccess}
      onError={onError}
    >
      {given => {
        requests = given
        return null
      }}
    </RequestLogin>,
  )
}

const settle = (logIn: () => void) =>
  act(async () => {
    logIn()
    await jest.advanceTimersByTimeAsync(500)
  })
const respond = (body: object, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(body), { status }))
const storeReferral = (referral: object) =>
  setString('LOGIN_REF', JSON.stringify({ expiresAt: Date.now() + 1000, ...referral }))
const openedRoutes = () =>
  navigation.dispatch.mock.calls.map(([{ payload }]) => ({
    routeName: payload.name,
    params: payload.params,
  }))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  for (const key of ['LOGIN_REF', 'access_token', 'refresh_token']) setString(key, '')
  unauthenticatedOperations.length = 0
  respond(session)
  query.mockResolvedValue({ data: { FindCurrentUser: { id: '7', email: credentials.email } } })
  navigation.isFocused.mockReturnValue(true)
  jest.mocked(useNavigation).mockReturnValue(navigation)
  jest.mocked(useRoute).mockReturnValue({ key: 'Login-1', name: 'Login' })
  jest.mocked(useApolloClient).mockReturnValue({ query, cache } as never)
  jest.mocked(useTracking).mockReturnValue({ trackEvent } as never)
  jest.mocked(useTrackerConsumer).mockReturnValue({ init: async () => ({}) } as never)
})

test('a login stores the session, replays the rejected action once and returns to its page', async () => {
  storeReferral({ route: story, action })
  open()
  await settle(() => requests.requestEmailLogin(credentials))
  expect(getString('access_token')).toBe('masuk')
  expect(getString('refresh_token')).toBe('segar')
  expect(getString('expires_at')).toBe('2030-01-01')
  expect(trackEvent).toHaveBeenCalledWith({
    name: 'login',
    user_id: '7',
    context: { medium: 'email', email: credentials.email },
  })
  expect(executeRetryAction).toHaveBeenCalledTimes(1)
  expect(jest.mocked(executeRetryAction).mock.calls[0][0]).toEqual(action)
  expect(getString('LOGIN_REF')).toBe('')
  expect(openedRoutes()).toEqual([story])
  expect(requests.loggingIn).toBe(false)
  expect(onSuccess).toHaveBeenCalledWith(session, 'email', home)
})

test('a login sends the parked requests, oldest first, and replays the rejected action', async () => {
  const sent: string[] = []
  for (const name of ['a', 'b', 'c']) {
    unauthenticatedOperations.push([token => sent.push(`${name} ${token}`), jest.fn()])
  }
  storeReferral({ route: 'Notifications', action })
  open()
  await settle(() => requests.requestEmailLogin(credentials))
  expect(sent).toEqual(['a masuk', 'b masuk', 'c masuk'])
  expect(unauthenticatedOperations).toEqual([])
  expect(executeRetryAction).toHaveBeenCalledTimes(1)
  expect(openedRoutes()).toEqual([{ routeName: 'Notifications', params: undefined }])
})

test.each([
  ['without a registration', '', 0],
  ['with the registered email', credentials.email, 1],
  ['with another than the registered email', 'lain@surel.example', 0],
])(
  'after a restart on the login page, a login %s (%s) replays the stored action %i times',
  async (_name, registered, replays) => {
    storeReferral({ route: story, action })
    if (registered) keepLoginRefForRegistration(registered)
    endUnfinishedLogin()
    open()
    await settle(() =>
      requests.requestEmailLogin({ ...credentials, options: { isAfterRegister: true } }),
    )
    expect(executeRetryAction).toHaveBeenCalledTimes(replays)
    expect(openedRoutes()).toEqual([home])
    expect(getString('LOGIN_REF')).toBe('')
  },
)

test('a login in place of a page removes the action of another login page without replaying it', async () => {
  storeReferral({ route: story, action })
  open(false, true)
  await settle(() => requests.requestEmailLogin(credentials))
  expect(executeRetryAction).not.toHaveBeenCalled()
  expect(openedRoutes()).toEqual([])
  expect(getString('LOGIN_REF')).toBe('')
})

test.each<[string, object | null, boolean, object | undefined, object[], object]>([
  ['no LOGIN_REF is stored', null, true, undefined, [home], home],
  ['no LOGIN_REF is stored, in place of a screen', null, false, undefined, [], home],
  ['the account was just registered', null, false, { isAfterRegister: true }, [home], home],
  ['LOGIN_REF has expired', { route: story, expiresAt: 1 }, false, undefined, [home], home],
  ['LOGIN_REF has no expiry', { route: story, expiresAt: null }, false, undefined, [home], home],
  ['the caller opens the next page', { route: story }, true, { skipRedirect: true }, [], story],
  [
    'a new account has a LOGIN_REF',
    { route: story },
    true,
    { isAfterRegister: true },
    [home],
    home,
  ],
])('the next page if %s', async (_, referral, shouldGoBack, options, screens, redirect) => {
  const resume = jest.fn()
  unauthenticatedOperations.push([resume, jest.fn()])
  if (referral) storeReferral(referral)
  open(shouldGoBack)
  await settle(() => requests.requestPhoneNumberLogin(session, options))
  expect(openedRoutes()).toEqual(screens)
  expect(onSuccess).toHaveBeenCalledWith(session, 'phone', redirect)
  expect(resume).toHaveBeenCalledTimes(1)
  expect(getString('LOGIN_REF')).toBe('')
})

test.each([
  [
    'resets the navigation to the home tab',
    false,
    [[{ index: 0, routes: [{ name: 'Tab', params: home.params }] }]],
  ],
  ['stays on the profile form of a new account', true, []],
])('a login from the welcome page %s', async (_name, is_new_user, resets) => {
  storeReferral({ route: { routeName: 'WelcomeScreen' } })
  open()
  const newSession = { ...session, is_new_user }
  await settle(() => requests.requestPhoneNumberLogin(newSession, { skipRedirect: true }))
  expect(navigation.reset.mock.calls).toEqual(resets)
  expect(onSuccess).toHaveBeenCalledWith(newSession, 'phone', home)
})

test('a login that ends after another page was opened only removes the login page from the stack', async () => {
  navigation.isFocused.mockReturnValue(false)
  open()
  await settle(() => requests.requestEmailLogin(credentials))
  expect(getString('access_token')).toBe('masuk')
  expect(navigation.dispatch.mock.calls).toMatchObject([[{ type: 'POP', target: 'stack' }]])
})

test.each<[string, object, number, boolean]>([
  ['a message but no session', { message: 'salah' }, 200, true],
  ['status 401', { message: 'salah' }, 401, true],
  ['status 500 and a message', { message: 'salah' }, 500, true],
  ['status 500 and no message', { error: 'upstream' }, 500, false],
  ['a message of the gateway', { message: 'Endpoint request timed out' }, 504, false],
  ['an access token only', { access_token: 'masuk' }, 200, false],
])('a login fails after a response with %s', async (_name, reply, status, isRejected) => {
  open()
  respond(reply, status)
  await settle(() => requests.requestEmailLogin(credentials))
  expect(onError.mock.calls).toEqual([[isRejected ? 'salah' : expect.any(String), isRejected]])
  expect(getString('access_token')).toBe('')
})

test('a login stores no session if the account is inactive or the connection is lost', async () => {
  open()
  respond({}, 410)
  await settle(() => requests.requestEmailLogin(credentials))
  respond(session)
  query.mockRejectedValue(new Error('Network request failed'))
  await settle(() => requests.requestEmailLogin(credentials))
  expect(onError.mock.calls).toEqual([
    ['INACTIVE ACCOUNT', false],
    ['Network request failed', false],
  ])
  expect(getString('access_token')).toBe('')
  expect(requests.loggingIn).toBe(false)
  expect(onSuccess).not.toHaveBeenCalled()
})

test('a login that fails signs out a user whom another request has fetched meanwhile', async () => {
  query.mockImplementation(async () => {
    const data = { FindCurrentUser: { __typename: 'User', id: '7' } }
    cache.writeQuery({ query: readerQuery, data })
    throw new Error('Network request failed')
  })
  open()
  await settle(() => requests.requestEmailLogin(credentials))
  expect(cache.readQuery({ query: readerQuery })).toEqual({ FindCurrentUser: null })
})

test('the mutations that wait for a failed login fail, but no later ones', async () => {
  let waiting: Promise<unknown> | undefined
  query.mockImplementation(async () => {
    await null
    waiting = expect(AuthHelper.login).rejects.toThrow('Network request failed')
    throw new Error('Network request failed')
  })
  open()
  await settle(() => requests.requestEmailLogin(credentials))
  await waiting
  await AuthHelper.login
  expect.assertions(1)
})

test('a login whose response arrives after a newer login is discarded', async () => {
  let respondToFirst = (_response: Response) => {}
  jest.mocked(fetch).mockReturnValueOnce(
    new Promise(resolve => {
      respondToFirst = resolve
    }),
  )
  open().unmount()
  await settle(() => requests.requestEmailLogin({ ...credentials, email: 'rajin@surel.example' }))
  open()
  await settle(() => requests.requestEmailLogin(credentials))
  const late = { ...session, access_token: 'rajin' }
  await settle(() => respondToFirst(new Response(JSON.stringify(late))))
  expect(getString('access_token')).toBe('masuk')
  expect(onSuccess.mock.calls).toEqual([[session, 'email', home]])
})

test.each([
  ['fails', () => Promise.reject(new Error('Network request failed'))],
  ['arrives', () => Promise.resolve({ data: { FindCurrentUser: { id: '7' } } })],
])(
  'a login whose `findCurrentUser` %s after a newer login changes nothing',
  async (_name, result) => {
    let endFirst = (_result: unknown) => {}
    query.mockReturnValueOnce(
      new Promise(resolve => {
        endFirst = resolve
      }),
    )
    open().unmount()
    await settle(() => requests.requestEmailLogin(credentials))
    open()
    respond({ ...session, access_token: 'baru' })
    await settle(() => requests.requestEmailLogin(credentials))
    await settle(() => endFirst(result()))
    expect(getString('access_token')).toBe('baru')
    expect(trackEvent).toHaveBeenCalledTimes(1)
    expect(onSuccess).toHaveBeenCalledTimes(1)
    expect(onError).not.toHaveBeenCalled()
  },
)

test('a login is finished although a later attempt had a wrong password', async () => {
  let respondToFirst = (_result: unknown) => {}
  query.mockReturnValueOnce(
    new Promise(resolve => {
      respondToFirst = resolve
    }),
  )
  const send = jest.fn()
  unauthenticatedOperations.push([send, () => {}])
  open().unmount()
  await settle(() => requests.requestEmailLogin(credentials))
  open()
  respond({}, 401)
  await settle(() => requests.requestEmailLogin({ ...credentials, password: 'salah-sekali' }))
  await settle(() => respondToFirst({ data: { FindCurrentUser: { id: '7' } } }))
  expect(send).toHaveBeenCalledWith('masuk')
  expect(trackEvent).toHaveBeenCalledTimes(1)
  expect(onSuccess).toHaveBeenCalledTimes(1)
})

test('an inactive account that logs in with Google is signed out of Google', async () => {
  googleSignIn.signIn = async () => 'bukti'
  respond({}, 410)
  open()
  await settle(() => requests.requestGoogleLogin())
  expect(JSON.parse(String(jest.mocked(fetch).mock.calls[0][1]?.body))).toEqual({
    app: 10001,
    code: 'bukti',
    id_token: 'bukti',
  })
  expect(googleSignIn.signOut).toHaveBeenCalled()
  expect(onError).toHaveBeenCalledWith('INACTIVE ACCOUNT', false)
})

test('a cancelled Facebook login ends without a request or an error', async () => {
  jest.spyOn(facebook, 'login').mockResolvedValue(null)
  open()
  await settle(() => requests.requestFacebookLogin())
  expect(requests.loggingIn).toBe(false)
  expect(fetch).not.toHaveBeenCalled()
  expect(onError).not.toHaveBeenCalled()
})

test('two readers of one phone can log in with Facebook, one after the other', async () => {
  let signedIn = ''
  jest.spyOn(facebook, 'logout').mockImplementation(() => {
    signedIn = ''
  })
  open()
  for (const account of ['sari', 'rajin']) {
    jest.spyOn(facebook, 'login').mockImplementation(async () => {
      if (signedIn) throw new Error('User logged in as different Facebook user.')
      signedIn = account
      return account
    })
    respond(session)
    await settle(() => requests.requestFacebookLogin())
  }
  expect(onError).not.toHaveBeenCalled()
  expect(onSuccess).toHaveBeenCalledTimes(2)
})

test('a second tap while Google’s page is opening doesn’t open it again, but one after its end does', async () => {
  let cancel = () => {}
  const signIn = jest.spyOn(googleSignIn, 'signIn').mockImplementation(
    () =>
      new Promise(resolve => {
        cancel = () => resolve(null)
      }),
  )
  signIn.mockClear()
  open()
  await settle(() => requests.requestGoogleLogin())
  await settle(() => requests.requestGoogleLogin())
  expect(signIn).toHaveBeenCalledTimes(1)
  await settle(() => cancel())
  await settle(() => requests.requestGoogleLogin())
  expect(signIn).toHaveBeenCalledTimes(2)
})

test.each([
  ['requestGoogleLogin', () => jest.spyOn(googleSignIn, 'signIn')],
  ['requestFacebookLogin', () => jest.spyOn(facebook, 'login')],
] as const)('%s calls onError when the provider fails', async (request, spy) => {
  spy().mockRejectedValue(new Error('It is off'))
  open()
  await settle(() => requests[request]())
  expect(onError.mock.calls).toEqual([[expect.any(String), false]])
  expect(requests.loggingIn).toBe(false)
  expect(fetch).not.toHaveBeenCalled()
})
