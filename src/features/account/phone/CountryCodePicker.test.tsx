import { fireEvent, render, screen } from '@testing-library/react-native'
import { CountryCodePicker } from './CountryCodePicker'

jest.useFakeTimers()

test('a new picker takes the place of the one that shows a refused country', () => {
  render(<CountryCodePicker />)
  const picker = screen.getByTestId('country-code')
  fireEvent(picker, 'select', { nativeEvent: { position: 0 } })
  expect(screen.getByTestId('country-code')).toBe(picker)
  fireEvent(picker, 'select', { nativeEvent: { position: 1 } })
  expect(screen.getByTestId('country-code')).not.toBe(picker)
})
