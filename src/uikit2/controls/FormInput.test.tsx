import { fireEvent, render, screen } from '@testing-library/react-native'
import { BottomSheetProvider } from './BottomSheetProvider'
import { FormInput } from './FormInput'
import { FormInputSelect } from './FormInputSelect'
import { FormPassword } from './FormPassword'
import { Radio } from './Radio'

it('counts the characters without limiting them, beside its error', () => {
  render(
    <FormInput
      error="Terlalu panjang"
      maximumCharacter={3}
      inputProps={{ value: 'empat' }}
      qaTag="reason"
    />,
  )
  expect(screen.getByText('5/3')).toBeOnTheScreen()
  expect(screen.getByTestId('reason-errorMessage')).toHaveTextContent('Terlalu panjang')
})

it('gives a text area room for its lines', () => {
  render(<FormInput type="textarea" inputProps={{ numberOfLines: 6 }} qaTag="reason" />)
  expect(screen.getByTestId('text-reason')).toHaveStyle({ height: 120, textAlignVertical: 'top' })
})

it('hides a password until the eye is tapped', () => {
  render(<FormPassword qaTag="password" />)
  const isHidden = () => screen.getByTestId('text-password').props.secureTextEntry
  expect(isHidden()).toBe(true)
  fireEvent.press(screen.getByTestId('eye-off'))
  expect(isHidden()).toBe(false)
  fireEvent.press(screen.getByTestId('eye'))
  expect(isHidden()).toBe(true)
})

it('shows its options in the bottom sheet', () => {
  const onChange = jest.fn()
  const options = [
    { label: 'Terbaru', value: 'new' },
    { label: 'Terlama', value: 'old' },
  ]
  render(
    <BottomSheetProvider>
      <FormInputSelect options={options} onChange={onChange} />
    </BottomSheetProvider>,
  )
  fireEvent.press(screen.getByText('Select Option'))
  fireEvent.press(screen.getByText('Terlama'))
  expect(onChange.mock.calls).toEqual([[options[1]]])
})

it('calls onChange with the value of a radio button, unless it is disabled', () => {
  const onChange = jest.fn()
  const { rerender } = render(
    <Radio value="a" onChange={onChange} disabled>
      A
    </Radio>,
  )
  fireEvent.press(screen.getByText('A'))
  rerender(
    <Radio value="a" onChange={onChange}>
      A
    </Radio>,
  )
  fireEvent.press(screen.getByText('A'))
  expect(onChange.mock.calls).toEqual([['a', true]])
})
