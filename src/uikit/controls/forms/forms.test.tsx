import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { colors } from '../../core/theme/colors'
import { getTheme } from '../../core/theme/getTheme'
import { DateTimePicker } from './DateTimePicker'
import { FormInput, type FormInputProps } from './FormInput'
import { FormInputSelect } from './FormInputSelect'
import { Radio } from './Radio'

const mockPickDate = jest.fn()
jest.mock('@/platform/pickers', () => {
  const { Text } = jest.requireActual('react-native')
  return {
    pickDate: (...given: unknown[]) => mockPickDate(...given),
    OptionPicker: (props: object) => <Text {...props} testID="picker" />,
  }
})

function Field({ onSubmit, ...props }: FormInputProps & { onSubmit?: (value: string) => void }) {
  const [value, setValue] = useState('')
  const inputProps = { value, onChange: setValue, onSubmit: () => onSubmit?.(value) }
  return <FormInput qaTag="name" {...props} inputProps={inputProps} />
}

test('typing calls onChange and updates the counter', () => {
  render(<Field maximumCharacter={10} />)
  fireEvent.changeText(screen.getByLabelText('text-name'), 'Sari 🌿')
  expect(screen.getByLabelText('text-name').props.value).toBe('Sari 🌿')
  expect(screen.getByText('7/10')).toBeTruthy()
})

test("the keyboard's key submits the last letter even if React has not rendered it yet", () => {
  const submit = jest.fn()
  render(<Field onSubmit={submit} />)
  const input = screen.getByLabelText('text-name')
  act(() => {
    fireEvent.changeText(input, 'sari@surel.id')
    fireEvent(input, 'submitEditing')
  })
  fireEvent(input, 'submitEditing')
  expect(submit.mock.calls).toEqual([['sari@surel.id'], ['sari@surel.id']])
})

test('a password can be revealed', () => {
  render(<Field type="password" addOnRight="search" />)
  const input = screen.getByLabelText('text-name')
  expect(input.props.secureTextEntry).toBe(true)
  fireEvent.press(screen.getByRole('button'))
  expect(screen.getByLabelText('text-name').props.secureTextEntry).toBe(false)
  expect(screen.getByLabelText('eye')).toBeTruthy()
  expect(screen.queryByLabelText('search')).toBeNull()
})

test.each([
  ['gives a field for password managers a new native layout', 'email', 'static'],
  ['gives no other field a new native layout', undefined, undefined],
] as const)('the focus %s', (_, autoComplete, position) => {
  render(<FormInput qaTag="name" inputProps={{ autoComplete }} />)
  const getStyle = () => StyleSheet.flatten(screen.getByLabelText('text-name').props.style)
  // React Native lays out a native view again when its position type changes.
  expect(getStyle().position).toBeUndefined()
  fireEvent(screen.getByLabelText('text-name'), 'focus')
  expect(getStyle().position).toBe(position)
})

const options = [
  { label: 'Silakan pilih', value: '' },
  { label: 'Terbaru', value: 'newest' },
]

test('onChange gets the chosen value and its index', () => {
  const change = jest.fn()
  render(<FormInputSelect options={options} onChange={change} />)
  fireEvent(screen.getByTestId('picker'), 'change', 'newest')
  expect(change).toHaveBeenCalledWith('newest', 1)
  screen.rerender(<FormInputSelect options={[]} />)
  expect(screen.queryByTestId('picker')).toBeNull()
})

test('a date field opens again after its dialog was closed without a choice', async () => {
  const change = jest.fn()
  const value = new Date('2024-08-16T23:30:00Z')
  const chosen = new Date('2024-09-01T00:00:00Z')
  mockPickDate.mockResolvedValueOnce(null).mockResolvedValueOnce(chosen)
  render(<DateTimePicker value={value} onChange={change} />)

  await act(async () => fireEvent.press(screen.getByText('17 Agustus 2024')))
  expect(change).not.toHaveBeenCalled()
  await act(async () => fireEvent.press(screen.getByText('17 Agustus 2024')))
  expect(change).toHaveBeenCalledWith(chosen)
})

test('a radio without a handler leaves the press to the row around it', () => {
  render(<Radio qaTag="pria" selected />)
  const radio = screen.getByRole('radio', { checked: true })
  expect(radio.props.onStartShouldSetResponder).toBeUndefined()
})

test.each(['radio', 'checkbox'] as const)('an empty %s can be seen on a dark page', control => {
  const { outline, defaultBackground } = getTheme('default-dark')[control]
  const lightness = (grey: typeof outline) => Number.parseInt(colors[grey].slice(1, 3), 16)
  expect(lightness(outline) - lightness(defaultBackground)).toBeGreaterThan(96)
})
