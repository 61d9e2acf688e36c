import { fireEvent, render, screen } from '@testing-library/react-native'
import { TurnstileCaptchaView } from './TurnstileCaptchaView'

jest.mock('@/platform/webView', () => {
  const { View } = require('react-native')
  return { WebView: (props: object) => <View {...props} /> }
})

const hear = (message: object) =>
  fireEvent(screen.getByLabelText('captcha'), 'message', JSON.stringify(message))

test('a widget that could not be loaded says so, and is loaded again on request', async () => {
  const onSuccess = jest.fn()
  await render(<TurnstileCaptchaView onSuccess={onSuccess} />)
  await hear({ type: 'unreachable' })
  expect(screen.queryByLabelText('captcha')).toBeNull()
  await fireEvent.press(screen.getByText('Coba muat ulang'))
  await hear({ type: 'success', token: 'ok' })
  expect(onSuccess).toHaveBeenCalledWith('ok')
})
