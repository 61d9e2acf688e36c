import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { type ComponentType, type ReactNode, useState } from 'react'
import { Text } from 'react-native'
import { setString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { runLogin } from '@/features/account/login/loginInProgress'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { ServerDown } from '@/shell/ServerDown'
import { Dispatcher, DispatcherProvider } from '@/tracking/Dispatcher'
import { AuthorizedViewWrapper } from './AuthorizedViewWrapper'
import { GuestOnlyViewWrapper } from './GuestOnlyViewWrapper'
import { RestrictedWrapper } from './RestrictedWrapper'

jest.mock('@/core/records/FindCurrentUserQuery')
jest.mock('@/shell/InvariantView', () => {
  const native = jest.requireActual('react-native')
  return { InvariantView: ({ title }: { title: string }) => <native.Text>{title}</native.Text> }
})

jest.mock('@/features/account/pages/LoginPage', () => {
  const { createElement } = jest.requireActual('react')
  const native = jest.requireActual('react-native')
  return { __esModule: true, default: () => createElement(native.Text, null, 'Masuk') }
})

const reader = { id: 'u1' }
let openedPages = 0
const dispatcher = new Dispatcher()
const setPath = jest.fn()
const navigation = {
  goBack: jest.fn(),
  canGoBack: () => true,
  isFocused: () => true,
  addListener: () => () => {},
}

/** Sets the result of `useFindCurrentUserQuery`. */
function mockUser(user: typeof reader | null, loading = false) {
  const data = loading ? undefined : { FindCurrentUser: user }
  jest.mocked(useFindCurrentUserQuery).mockImplementation(((options: {
    onCompleted?: (mockUser: object) => void
  }) => {
    const react = jest.requireActual<typeof import('react')>('react')
    react.useEffect(() => {
      if (data) options?.onCompleted?.(data)
    }, [loading])
    return { data, loading }
  }) as never)
}

function Page() {
  const [number] = useState(() => ++openedPages)
  return <Text>{`Isi halaman ${number}`}</Text>
}

const inScreen = (Gate: ComponentType<{ children?: ReactNode }>, page = <Page />) => (
  <DispatcherProvider value={dispatcher}>
    <DeepLinkingPathContext value={{ path: '', route: null, setPath, clearPath() {} }}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext
          value={{ key: 'Screen-1', name: 'Screen', params: { query: 'a=1' } }}
        >
          <Gate>{page}</Gate>
        </NavigationRouteContext>
      </NavigationContext>
    </DeepLinkingPathContext>
  </DispatcherProvider>
)
const isOpen = () => screen.queryByText(/^Isi halaman/) !== null
const settle = () => act(async () => jest.advanceTimersByTimeAsync(50))

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
  setString('LOGIN_REF', '')
})

test('a screen for members opens when the session is refreshed late, and closes with a logout', async () => {
  mockUser(null, true)
  render(inScreen(AuthorizedViewWrapper))
  expect(screen.getByText('Memuat')).toBeTruthy()
  mockUser(null)
  screen.rerender(inScreen(AuthorizedViewWrapper))
  await settle()
  expect(screen.getByText('Masuk')).toBeTruthy()
  mockUser(reader)
  screen.rerender(inScreen(AuthorizedViewWrapper))
  await settle()
  expect(isOpen()).toBe(true)
  act(() => dispatcher.dispatchSimilar('authWrapperLogin', false))
  expect(isOpen()).toBe(false)
  act(() => dispatcher.dispatchSimilar('authWrapperLogin', true))
  expect(isOpen()).toBe(true)
})

test('the login page in front of a screen for members stays until the login has ended', async () => {
  mockUser(null)
  render(inScreen(AuthorizedViewWrapper))
  let end = () => {}
  const login = runLogin(() => new Promise<void>(resolve => (end = resolve)))
  mockUser(reader)
  screen.rerender(inScreen(AuthorizedViewWrapper))
  await settle()
  expect(isOpen()).toBe(false)
  screen.unmount()
  // A page that mounts during a login was opened by that login, and is visible at once.
  render(inScreen(AuthorizedViewWrapper))
  expect(isOpen()).toBe(true)
  end()
  await login
})

test('a screen for members stays mounted when the session ends, but is remounted for another reader', async () => {
  const show = async (user: typeof reader | null) => {
    mockUser(user)
    screen.rerender(inScreen(AuthorizedViewWrapper))
    await settle()
    return screen.getByText(/^Isi halaman|^Masuk/).props.children
  }
  mockUser(reader)
  render(inScreen(AuthorizedViewWrapper))
  const first = await show(reader)
  expect(first).toMatch(/^Isi halaman/)
  expect(await show(null)).toBe('Masuk')
  expect(await show(reader)).toBe(first)
  await show(null)
  expect(await show({ id: 'u2' })).toBe(`Isi halaman ${openedPages}`)
  expect(`Isi halaman ${openedPages}`).not.toBe(first)
})

test('a page that failed because the session had ended loads again after the login', async () => {
  const onRetry = jest.fn()
  const show = async (user: typeof reader | null) => {
    mockUser(user)
    screen.rerender(inScreen(AuthorizedViewWrapper, <ServerDown onRetry={onRetry} />))
    await settle()
  }
  render(inScreen(AuthorizedViewWrapper))
  await show(reader)
  await show(null)
  expect(onRetry).not.toHaveBeenCalled()
  await show(reader)
  expect(onRetry).toHaveBeenCalledTimes(1)
})

test('a screen for guests sends members back, unless the login opens another page', async () => {
  mockUser(null)
  render(inScreen(RestrictedWrapper))
  await settle()
  expect(isOpen()).toBe(true)
  setString('LOGIN_REF', '{}')
  mockUser(reader)
  screen.rerender(inScreen(RestrictedWrapper))
  await settle()
  expect(screen.getByText('Anda sudah login')).toBeTruthy()
  expect(navigation.goBack).not.toHaveBeenCalled()
  screen.unmount()
  setString('LOGIN_REF', '')
  render(inScreen(RestrictedWrapper))
  await settle()
  expect(navigation.goBack).toHaveBeenCalled()
})

test('a classic screen for guests sends members home, with the query of its link', async () => {
  mockUser(reader)
  render(inScreen(GuestOnlyViewWrapper))
  await settle()
  expect(isOpen()).toBe(false)
  expect(setPath).toHaveBeenCalledWith('/?a=1')
})

test('a classic screen for guests closes after a login', async () => {
  mockUser(null)
  render(inScreen(GuestOnlyViewWrapper))
  await settle()
  expect(isOpen()).toBe(true)
  mockUser(reader)
  screen.rerender(inScreen(GuestOnlyViewWrapper))
  await settle()
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
  expect(setPath).not.toHaveBeenCalled()
})

test.each([GuestOnlyViewWrapper, RestrictedWrapper])(
  'a screen for guests stays until the login on it has ended',
  async Gate => {
    mockUser(null)
    render(inScreen(Gate))
    await settle()
    let end = () => {}
    void runLogin(() => new Promise<void>(resolve => (end = resolve)))
    mockUser(reader)
    screen.rerender(inScreen(Gate))
    await settle()
    expect(isOpen()).toBe(true)
    expect(navigation.goBack).not.toHaveBeenCalled()
    end()
    await settle()
    expect(navigation.goBack).toHaveBeenCalledTimes(1)
  },
)
