import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { keyValues } from '@/platform/keyValues'
import { ThemeName } from '@/shell/darkMode/DarkModeContext'
import { DarkModeProvider } from '@/shell/darkMode/DarkModeProvider'
import { TrackingRoot } from '@/tracking/layer'
import DarkModeSettingPage from './DarkModeSettingPage'

jest.mock('@/platform/systemBars', () => ({ systemBars: { setStatusBar() {} } }))
jest.mock('@/platform/colorScheme', () => ({
  colorScheme: { current: () => 'light', override() {}, onChange: () => () => {} },
}))

const send = jest.fn()
const start = () =>
  render(
    <DarkModeProvider theme={{ light: ThemeName.DefaultLight, dark: ThemeName.DefaultDark }}>
      <TrackingRoot send={send}>
        <DarkModeSettingPage />
      </TrackingRoot>
    </DarkModeProvider>,
  )
const chosen = () => screen.getByRole('radio', { checked: true }).props.accessibilityLabel

test('a chosen mode is applied at once, tracked, and stored for the next start', async () => {
  keyValues.remove('@darkmodepreference')
  const first = start()
  expect(chosen()).toBe('Mengikuti Sistem')
  for (const [row, name] of [
    ['Nonaktif', 'click_turn_off_dark_mode'],
    ['Mengikuti Sistem', 'click_based_on_device_system'],
    ['Aktif', 'click_turn_on_dark_mode'],
  ]) {
    fireEvent.press(screen.getByText(row))
    expect(chosen()).toBe(row)
    expect(send).toHaveBeenLastCalledWith({ page: 'dark_mode', name })
  }
  expect(screen.getByTestId('theme-dark')).toBeTruthy()

  first.unmount()
  start()
  expect(chosen()).toBe('Aktif')
  await act(async () => {})
})
