import { act, render, screen } from '@testing-library/react-native'
import { LastPageViewTrackEventContext } from '@/tracking/LastPageViewTrackEventContext'
import { runLogin } from '../login/loginInProgress'
import { TNCProvider } from './TNCProvider'
// Imported here, so that the lazy import takes no time during a test.
import './TNCSheets'

let mockAgreement: { status: string } | null

jest.mock('@/core/records/FindCurrentUserQuery', () => ({
  useFindCurrentUserQuery: () => ({
    data: { FindCurrentUser: { id: '1', userTermsAndConditionsAgreement: mockAgreement } },
  }),
}))
jest.mock('@apollo/client/react', () => ({
  ...jest.requireActual('@apollo/client/react'),
  useApolloClient() {},
}))
jest.mock('./TNCRejectModal', () => ({ TNCRejectModal: () => null }))
jest.mock('./TNCModal', () => {
  const { View } = require('react-native')
  return { TNCModal: (props: { isVisible: boolean }) => props.isVisible && <View testID="terms" /> }
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const isSheetOpen = () => screen.queryByTestId('terms') !== null

test.each([
  [
    'at once over a page that has sent its view',
    { status: 'NOT_VIEWED' },
    { page: 'home' },
    [true, true],
  ],
  ['after two seconds over a page that sends none', { status: 'NOT_VIEWED' }, null, [false, true]],
  ['never without an agreement record', null, { page: 'home' }, [false, false]],
])('the sheet with the terms opens %s', async (_when, agreement, pageView, expected) => {
  mockAgreement = agreement
  render(
    <LastPageViewTrackEventContext value={pageView}>
      <TNCProvider />
    </LastPageViewTrackEventContext>,
  )
  await pass(0)
  await pass(1900)
  const early = isSheetOpen()
  await pass(100)
  expect([early, isSheetOpen()]).toEqual(expected)
})

test('the sheet opens after the login has replayed the action that the server rejects without an agreement', async () => {
  mockAgreement = { status: 'NOT_VIEWED' }
  let endLogin = () => {}
  const replay = new Promise<void>(resolve => {
    endLogin = resolve
  })
  const login = runLogin(() => replay)
  render(
    <LastPageViewTrackEventContext value={{ page: 'home' }}>
      <TNCProvider />
    </LastPageViewTrackEventContext>,
  )
  await pass(3000)
  expect(isSheetOpen()).toBe(false)
  endLogin()
  await login
  await pass(0)
  expect(isSheetOpen()).toBe(true)
})
