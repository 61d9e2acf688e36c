import { useIsFocused } from '@react-navigation/native'
import { act, render, waitFor } from '@testing-library/react-native'
import { NativeModules } from 'react-native'
import { makeMutable } from 'react-native-reanimated'
import { systemBars } from '@/platform/systemBars'
import { LightIcons } from './LightIcons'

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }))
jest.mock('expo-navigation-bar', () => ({}))
jest.mock('expo-system-ui', () => ({}))
jest.mock('@/platform/systemBars', () => jest.requireActual('@/platform/systemBars'))

const setStyle = jest.spyOn(NativeModules.StatusBarManager, 'setStyle')
async function expectIcons(style: string) {
  await waitFor(() => expect(setStyle.mock.lastCall?.[0]).toBe(style))
  setStyle.mockClear()
}

test('the icons are light only while the focused page has its cover behind them', async () => {
  const offset = makeMutable(0)
  const header = <LightIcons animatedConfig={{ value: offset, input: [100, 200] }} />
  jest.mocked(useIsFocused).mockReturnValue(true)
  systemBars.setStatusBar({ style: 'dark-content' })
  const { rerender, unmount } = render(header)
  await expectIcons('light-content')
  systemBars.setStatusBar({ style: 'dark-content', backgroundColor: 'white' })
  await expectIcons('light-content')

  act(() => offset.set(180))
  await expectIcons('dark-content')
  act(() => offset.set(0))
  await expectIcons('light-content')

  jest.mocked(useIsFocused).mockReturnValue(false)
  rerender(<LightIcons animatedConfig={{ value: offset, input: [100, 200] }} />)
  await expectIcons('dark-content')
  unmount()
})
