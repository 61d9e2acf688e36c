import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { render, screen } from '@testing-library/react-native'
import { OptionPicker, pickDate } from '.'

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn() },
}))

const chosen = new Date(2026, 0, 2)

test.each([
  ['onValueChange', [{}, chosen], chosen],
  ['onDismiss', [], null],
  ['onError', [new Error('No activity')], null],
] as const)('the promise of a date dialog resolves after %s', async (name, values, expected) => {
  jest.mocked(DateTimePickerAndroid.open).mockImplementation(dialog => {
    const end = dialog[name] as (...values: readonly unknown[]) => void
    end(...values)
  })
  expect(await pickDate({ value: new Date() })).toBe(expected)
})

test("the field's colour isn't used in the system's dialog, which can be dark while the field is light", () => {
  const options = [{ value: 'female', label: 'Perempuan' }]
  render(<OptionPicker options={options} onChange={() => {}} color="black" testID="field" />)
  const { items, style } = screen.getByTestId('field').props
  expect(style).toContainEqual({ color: 'black' })
  expect(items).toMatchObject([{ label: 'Perempuan', color: null }])
})
