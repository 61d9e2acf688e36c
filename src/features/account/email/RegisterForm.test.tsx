import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { fakeFetch } from '@/testing/fakeFetch'
import { emailRules } from '../login/fieldRules'
import { useField } from '../login/useField'
import { RegisterForm } from './RegisterForm'

jest.mock('@/navigation/routes')
jest.mock('@/shell/alerts/first', () => ({ useAlert: () => ({}) }))
jest.mock('@/tracking/layer', () => ({ useTracking: () => ({ trackEvent: jest.fn() }) }))

const Form = () => <RegisterForm email={useField(emailRules)} />

test('a suggested email can be sent after the keyboard was closed with the back button', async () => {
  const requests = fakeFetch(() => ({ body: { is_new_user: true } }))
  render(<Form />)
  const field = screen.getByLabelText('text-form-input-email')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, 'wulan@surel.example ')
  // The space stays in the field, because a shorter text would disturb the keyboard.
  expect(field.props.value).toBe('wulan@surel.example ')
  act(() => DeviceEventEmitter.emit('keyboardDidHide'))
  await act(async () => fireEvent.press(screen.getByLabelText('btn-submit-register')))
  expect(requests.map(({ body }) => body)).toEqual([{ email: 'wulan@surel.example' }])
})
