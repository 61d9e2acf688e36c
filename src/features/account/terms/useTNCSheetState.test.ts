import { act, renderHook } from '@testing-library/react-native'
import { TNCConfigType } from '@/core/data/TNCConfigType'
import { TNCModalState, useTNCSheetState } from './useTNCSheetState'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each(['hideTNCModal', 'askToPostpone'] as const)(
  'a sheet that is shown again while %s closes it stays open',
  async leave => {
    const { result } = renderHook(useTNCSheetState)
    const [, operations] = result.current
    act(() => operations.showTNCModal())
    act(() => void operations[leave]())
    act(() => operations.showTNCModal(TNCConfigType.NEED_APPROVAL_WITH_DISCLAIMER))
    await act(() => jest.runAllTimersAsync())
    expect(result.current[0]).toEqual({
      visible: TNCModalState.TNC_CONFIRMATION,
      type: TNCConfigType.NEED_APPROVAL_WITH_DISCLAIMER,
    })
  },
)
