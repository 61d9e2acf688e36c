import { useApolloClient } from '@apollo/client/react'
import { useNavigation, useRoute } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { closeLastLogin, keepLoginRefForRegistration } from '@/core/data/loginRef'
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
const wish = { email: 'sari@lorvanta.example', password: 'Rahasia123' }
const story = { routeName: 'DetailStory', params: { slug: 'banjir' } }
const action = { actionName: 'FOLLOW', variables: { follow: { objectID: '1' } } }
const home = { routeName: 'Tab', params: { screen: 'Home' } }

const query = jest.fn()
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

function open(shouldGoBack = true, isInPlace = false) {
  return render(
    <RequestLogin
      shouldGoBack={shouldGoBack}
      isInPlace={isInPlace}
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
const answer = (body: object, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(body), { status }))
const refer = (referral: object) =>
  setString('LOGIN_REF', JSON.stringify({ expiresAt: Date.now() + 1000, ...referral }))
const opened = () =>
  navigation.dispatch.mock.calls.map(([{ payload }]) => ({
    routeName: payload.name,
    params: payload.params,
  }))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  for (const key of ['LOGIN_REF', 'access_token', 'refresh_token']) setString(key, '')
  unauthenticatedOperations.length = 0
  answer(session)
  query.mockResolvedValue({ data: { FindCurrentUser: { id: '7', email: wish.email } } })
  navigation.isFocused.mockReturnValue(true)
  jest.mocked(useNavigation).mockReturnValue(navigation)
  jest.mocked(useRoute).mockReturnValue({ key: 'Login-1', name: 'Login' })
  jest.mocked(useApolloClient).mockReturnValue({ query } as never)
  jest.mocked(useTracking).mockReturnValue({ trackEvent } as never)
  jest.mocked(useTrackerConsumer).mockReturnValue({ init: async () => ({}) } as never)
})

test('a login keeps the session, does the refused action once and leads back', async () => {
  refer({ route: story, action })
  open()
  await settle(() => requests.requestEmailLogin(wish))
  expect(getString('access_token')).toBe('masuk')
  expect(getString('refresh_token')).toBe('segar')
  expect(getString('expires_at')).toBe('2030-01-01')
  expect(trackEvent).toHaveBeenCalledWith({
    name: 'login',
    user_id: '7',
    context: { medium: 'email', email: wish.email },
  })
  expect(executeRetryAction).toHaveBeenCalledTimes(1)
  expect(jest.mocked(executeRetryAction).mock.calls[0][0]).toEqual(action)
  expect(getString('LOGIN_REF')).toBe('')
  expect(opened()).toEqual([story])
  expect(requests.loggingIn).toBe(false)
  expect(onSuccess).toHaveBeenCalledWith(session, 'email', home)
})

test('requests that waited for the login are sent, oldest first, and so is the refused action', async () => {
  const sent: string[] = []
  for (const name of ['a', 'b', 'c']) {
    unauthenticatedOperations.push([token => sent.push(`${name} ${token}`), jest.fn()])
  }
  refer({ route: 'Notifications', action })
  open()
  await settle(() => requests.requestEmailLogin(wish))
  expect(sent).toEqual(['a masuk', 'b masuk', 'c masuk'])
  expect(unauthenticatedOperations).toEqual([])
  expect(executeRetryAction).toHaveBeenCalledTimes(1)
  expect(opened()).toEqual([{ routeName: 'Notifications', params: undefined }])
})

test.each([
  ['for something else', '', 0],
  ['with the email that was registered there', wish.email, 1],
  ['with another email than was registered there', 'lain@surel.example', 0],
])(
  'after the app was closed at a login, one %s (%s) replays the action %i times',
  async (_name, registered, replays) => {
    refer({ route: story, action })
    if (registered) keepLoginRefForRegistration(registered)
    closeLastLogin()
    open()
    await settle(() => requests.requestEmailLogin({ ...wish, options: { isAfterRegister: true } }))
    expect(executeRetryAction).toHaveBeenCalledTimes(replays)
    expect(opened()).toEqual([home])
    expect(getString('LOGIN_REF')).toBe('')
  },
)

test('a login in place of a page leaves undone what another login was opened for', async () => {
  refer({ route: story, action })
  open(false, true)
  await settle(() => requests.requestEmailLogin(wish))
  expect(executeRetryAction).not.toHaveBeenCalled()
  expect(opened()).toEqual([])
  expect(getString('LOGIN_REF')).toBe('')
})

test.each<[string, object | null, boolean, object | undefined, object[], object]>([
  ['nothing led to it', null, true, undefined, [home], home],
  ['nothing led to it, in place of a screen', null, false, undefined, [], home],
  ['a registration came before', null, false, { isAfterRegister: true }, [home], home],
  ['its referral has expired', { route: story, expiresAt: 1 }, false, undefined, [home], home],
  ['its referral has no end', { route: story, expiresAt: null }, false, undefined, [home], home],
  ['the caller leads on', { route: story }, true, { skipRedirect: true }, [], story],
  ['a new account', { route: story }, true, { isAfterRegister: true }, [home], home],
])('after a login, when %s', async (_, referral, shouldGoBack, options, screens, redirect) => {
  const resume = jest.fn()
  unauthenticatedOperations.push([resume, jest.fn()])
  if (referral) refer(referral)
  open(shouldGoBack)
  await settle(() => requests.requestPhoneNumberLogin(session, options))
  expect(opened()).toEqual(screens)
  expect(onSuccess).toHaveBeenCalledWith(session, 'phone', redirect)
  expect(resume).toHaveBeenCalledTimes(1)
  expect(getString('LOGIN_REF')).toBe('')
})

test.each([
  [
    'starts where the reader was going',
    false,
    [[{ index: 0, routes: [{ name: 'Tab', params: home.params }] }]],
  ],
  ['leaves a new account at its profile', true, []],
])('a login from the welcome page %s', async (_name, is_new_user, resets) => {
  refer({ route: { routeName: 'WelcomeScreen' } })
  open()
  const made = { ...session, is_new_user }
  await settle(() => requests.requestPhoneNumberLogin(made, { skipRedirect: true }))
  expect(navigation.reset.mock.calls).toEqual(resets)
  expect(onSuccess).toHaveBeenCalledWith(made, 'phone', home)
})

test('a reader who has turned to another page stays there, and only the login closes', async () => {
  navigation.isFocused.mockReturnValue(false)
  open()
  await settle(() => requests.requestEmailLogin(wish))
  expect(getString('access_token')).toBe('masuk')
  expect(navigation.dispatch.mock.calls).toMatchObject([[{ type: 'POP', target: 'stack' }]])
})

test.each<[string, object, number, boolean]>([
  ['words without a session', { message: 'salah' }, 200, true],
  ['a refusing status', { message: 'salah' }, 401, true],
  ['words with the status of an outage', { message: 'salah' }, 500, true],
  ['an outage', { error: 'upstream' }, 500, false],
  ['a gateway’s words', { message: 'Endpoint request timed out' }, 504, false],
  ['half a session', { access_token: 'masuk' }, 200, false],
])('a login answered by %s', async (_name, reply, status, isRefused) => {
  open()
  answer(reply, status)
  await settle(() => requests.requestEmailLogin(wish))
  expect(onError.mock.calls).toEqual([[isRefused ? 'salah' : expect.any(String), isRefused]])
  expect(getString('access_token')).toBe('')
})

test('an inactive account and a lost connection leave nothing behind', async () => {
  open()
  answer({}, 410)
  await settle(() => requests.requestEmailLogin(wish))
  answer(session)
  query.mockRejectedValue(new Error('Network request failed'))
  await settle(() => requests.requestEmailLogin(wish))
  expect(onError.mock.calls).toEqual([
    ['INACTIVE ACCOUNT', false],
    ['Network request failed', false],
  ])
  expect(getString('access_token')).toBe('')
  expect(requests.loggingIn).toBe(false)
  expect(onSuccess).not.toHaveBeenCalled()
})

test('an inactive account of another service is signed out there', async () => {
  googleSignIn.signIn = async () => 'bukti'
  answer({}, 410)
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

test('a reader who turns back at another service can choose again', async () => {
  jest.spyOn(facebook, 'login').mockResolvedValue(null)
  open()
  await settle(() => requests.requestFacebookLogin())
  expect(requests.loggingIn).toBe(false)
  expect(fetch).not.toHaveBeenCalled()
  expect(onError).not.toHaveBeenCalled()
})

test.each([
  ['requestGoogleLogin', () => jest.spyOn(googleSignIn, 'signIn')],
  ['requestFacebookLogin', () => jest.spyOn(facebook, 'login')],
] as const)('%s tells when the other service fails', async (request, spy) => {
  spy().mockRejectedValue(new Error('It is off'))
  open()
  await settle(() => requests[request]())
  expect(onError.mock.calls).toEqual([[expect.any(String), false]])
  expect(requests.loggingIn).toBe(false)
  expect(fetch).not.toHaveBeenCalled()
})
