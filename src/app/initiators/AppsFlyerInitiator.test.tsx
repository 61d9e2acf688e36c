import { act, render } from '@testing-library/react-native'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { appState } from '@/platform/appState'
import type { Tracker } from '@/tracking/Tracker'
import { AppsFlyerInitiator } from './AppsFlyerInitiator'

const tracker = { cache: { getItem: async () => null } } as unknown as Tracker

test('the link that led to the installation opens once, also after the permission dialog', async () => {
  jest.useFakeTimers()
  const onChange = jest.spyOn(appState, 'onChange')
  const setPath = jest.fn()
  render(
    <DeepLinkingPathContext value={{ path: '', route: null, setPath, clearPath() {} }}>
      <AppsFlyerInitiator tracker={tracker} />
    </DeepLinkingPathContext>,
  )
  // On Android a system dialog pauses the app.
  for (const state of ['background', 'active'] as const)
    for (const [listener] of onChange.mock.calls) listener(state)

  const data = { is_first_launch: 'true', af_dp: 'lorvanta://ani/cerita' }
  for (const record of [
    { status: 'success', data: {} },
    ...Array(2).fill({ status: 'success', data }),
  ])
    globalThis.lorvantaTest.attribution.install(record)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  jest.useRealTimers()
  expect(setPath.mock.calls).toEqual([['ani/cerita']])
})
