import { act, render, screen } from '@testing-library/react-native'
import { LastPageViewTrackEventContext } from '@/tracking/LastPageViewTrackEventContext'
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
