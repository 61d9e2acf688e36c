import { fireEvent, render, screen } from '@testing-library/react-native'
import { CountryCodePicker } from './CountryCodePicker'

jest.useFakeTimers()

test('choosing a foreign country remounts the picker, so that it shows Indonesia again', () => {
  render(<CountryCodePicker />)
  const picker = screen.getByTestId('country-code')
  fireEvent(picker, 'select', { nativeEvent: { position: 0 } })
  expect(screen.getByTestId('country-code')).toBe(picker)
  fireEvent(picker, 'select', { nativeEvent: { position: 1 } })
  expect(screen.getByTestId('country-code')).not.toBe(picker)
})
