import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { appState } from '@/platform/appState'
import { mockClient } from '@/testing/mockClient'
import { useGetRamadhanSchedules } from './useRamadhanEvent'

afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('an app that becomes active the next morning shows the times of the new day', async () => {
  jest.useFakeTimers({ now: new Date('2026-02-19T21:00:00+07:00') })
  const onChange = jest.spyOn(appState, 'onChange').mockReturnValue(() => {})
  const edges = ['Kamis, 19/02/2026', 'Jumat, 20/02/2026'].map(tanggal => ({ tanggal }))
  const { client } = mockClient({
    findPrayScheduleByLocation: { FindPrayScheduleByLocation: { edges } },
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  )
  const { result } = renderHook(() => useGetRamadhanSchedules({ location: 'jakarta' }), { wrapper })
  const day = () => result.current.currentPrayerSchedule.hijriahDate
  await waitFor(() => expect(day()).toMatch(/^1 Ramadan/))

  jest.setSystemTime(new Date('2026-02-20T04:00:00+07:00'))
  act(() => {
    for (const state of ['background', 'active'] as const) {
      for (const [listener] of onChange.mock.calls) listener(state)
    }
  })
  expect(day()).toMatch(/^2 Ramadan/)
})
