import { act, renderHook } from '@testing-library/react-native'
import { type AppStateName, appState } from '@/platform/appState'
import { useAppState } from './useAppState'

jest.mock('@/platform/appState', () => ({
  appState: { current: () => 'active', onChange: jest.fn(), onBlur: jest.fn(), onFocus: jest.fn() },
}))

test('calls `onAppActive` once for each return to the foreground, and returns the current state', () => {
  const onAppActive = jest.fn()
  const hook = renderHook(() => useAppState({ onAppActive }))
  const change = (state: AppStateName) =>
    act(() => jest.mocked(appState.onChange).mock.lastCall?.[0](state))
  change('active')
  change('inactive')
  change('background')
  expect(hook.result.current).toBe('background')
  expect(onAppActive).not.toHaveBeenCalled()
  change('active')
  change('active')
  expect(onAppActive).toHaveBeenCalledTimes(1)
})
