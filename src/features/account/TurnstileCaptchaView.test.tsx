import { fireEvent, render, screen } from '@testing-library/react-native'
import { TurnstileCaptchaView } from './TurnstileCaptchaView'

jest.mock('@/platform/webView', () => {
  const { View } = require('react-native')
  return { WebView: (props: object) => <View {...props} /> }
})

const sendMessage = (message: object) =>
  fireEvent(screen.getByLabelText('captcha'), 'message', JSON.stringify(message))

test('a captcha that fails to load shows a button, which loads it again', async () => {
  const onSuccess = jest.fn()
  await render(<TurnstileCaptchaView onSuccess={onSuccess} />)
  await sendMessage({ type: 'unreachable' })
  expect(screen.queryByLabelText('captcha')).toBeNull()
  await fireEvent.press(screen.getByText('Coba muat ulang'))
  await sendMessage({ type: 'success', token: 'ok' })
  expect(onSuccess).toHaveBeenCalledWith('ok')
})
