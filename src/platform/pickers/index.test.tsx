import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { pickDate } from '.'

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn() },
}))
jest.mock('@react-native-picker/picker', () => ({}))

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
