import { useNavigation } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import { unauthenticatedOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'
import { getString, setString } from '@/core/data/store'
import { runLogin } from './loginInProgress'
import { useLoginScreen } from './useLoginScreen'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
  useRoute: () => ({ key: 'ProfileEdit-1', name: 'ProfileEdit', params: { shouldGoBack: '1' } }),
}))

const listeners: Record<string, () => void> = {}
const onReturn = jest.fn()
const cancelled: string[] = []
const resumed: string[] = []

function open(shouldGoBack = true) {
  return renderHook(() => useLoginScreen(shouldGoBack, onReturn))
}

beforeEach(() => {
  setString('LOGIN_REF', '')
  cancelled.length = 0
  resumed.length = 0
  unauthenticatedOperations.length = 0
  for (const name of ['a', 'b']) {
    unauthenticatedOperations.push([
      () => resumed.push(name),
      reason => cancelled.push(`${name} ${reason}`),
    ])
  }
  jest.mocked(useNavigation).mockReturnValue({
    addListener(event: string, listener: () => void) {
      listeners[event] = listener
      return () => {}
    },
  } as never)
})

test('closing the login page without a login cancels the parked requests, newest first', () => {
  open().unmount()
  expect(cancelled).toEqual(['b Cancelled', 'a Cancelled'])
})

test('closing a login page in place of a screen keeps the parked requests', () => {
  open(false).unmount()
  expect(cancelled).toEqual([])
  expect(unauthenticatedOperations).toHaveLength(2)
})

test('a login page that closes during its login cancels only the requests that the login has not sent', async () => {
  let finish = () => {}
  const login = runLogin(() => new Promise<void>(resolve => (finish = resolve)))
  open().unmount()
  expect(cancelled).toEqual([])
  unauthenticatedOperations.shift()?.[0]('token')
  await act(async () => {
    finish()
    await login
  })
  expect(resumed).toEqual(['a'])
  expect(cancelled).toEqual(['b Cancelled'])
})

test('the requests stay parked until a newer login has ended, too', async () => {
  const ends: (() => void)[] = []
  const start = () => runLogin(() => new Promise<void>(resolve => ends.push(resolve)))
  const first = start()
  open().unmount()
  const second = start()
  await act(async () => {
    ends[0]()
    await first
  })
  expect(cancelled).toEqual([])
  await act(async () => {
    ends[1]()
    await second
  })
  expect(cancelled).toHaveLength(2)
})

test('onReturn is called when the login page is focused again, not at first', () => {
  open()
  listeners.focus()
  expect(onReturn).not.toHaveBeenCalled()
  listeners.blur()
  listeners.focus()
  expect(onReturn).toHaveBeenCalledTimes(1)
})

describe('a login page in place of a screen', () => {
  const currentRoute = jest.spyOn(RouteNavigationService.navigationRef, 'getCurrentRoute')
  const leaveLogin = (name: string, shouldGoBack = false) => {
    const page = open(shouldGoBack)
    currentRoute.mockReturnValue({ key: 'k', name })
    listeners.blur()
    return page
  }

  test('stores the screen as LOGIN_REF when it opens a further login page', () => {
    leaveLogin('PhoneNumberLogin')
    const route = { routeName: 'ProfileEdit', params: { shouldGoBack: '1' } }
    expect(JSON.parse(getString('LOGIN_REF'))).toMatchObject({ route })
  })

  test.each([
    ['is focused again', () => listeners.focus()],
    ['is closed', (page: ReturnType<typeof open>) => page.unmount()],
  ])('removes LOGIN_REF when it %s', async (_name, end) => {
    end(leaveLogin('Register'))
    await act(async () => {})
    expect(getString('LOGIN_REF')).toBe('')
  })

  test.each([
    ['it opens another page', 'DetailStory', false],
    ['it is an ordinary login page instead', 'Register', true],
  ])('stores no LOGIN_REF when %s', (_name, opened, shouldGoBack) => {
    leaveLogin(opened, shouldGoBack)
    expect(getString('LOGIN_REF')).toBe('')
  })
})
