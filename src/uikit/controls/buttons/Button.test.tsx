import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text, TouchableOpacity } from 'react-native'
import { NativeUIKit } from '../../core/NativeUIKit'
import type { KitLinkProps } from '../../core/Uikit'
import { UikitProvider } from '../../core/UikitContext'
import { Button } from './Button'

test('calls its handler unless it is disabled', () => {
  const press = jest.fn()
  render(<Button onClick={press}>Simpan</Button>)
  fireEvent.press(screen.getByRole('button'))
  expect(press).toHaveBeenCalledTimes(1)

  screen.rerender(
    <Button onClick={press} disabled>
      Simpan
    </Button>,
  )
  fireEvent.press(screen.getByRole('button'))
  expect(press).toHaveBeenCalledTimes(1)
})

test('passes path and handler to the link component of the app, but not while it is disabled', () => {
  const Link = jest.fn(({ children, onPress }: KitLinkProps) => (
    <TouchableOpacity onPress={onPress}>{children}</TouchableOpacity>
  ))
  const kit = new NativeUIKit('', Link, undefined, 'https://a.b.id/image/upload')
  const press = jest.fn()
  const button = (disabled: boolean) => (
    <UikitProvider value={kit}>
      <Button to="/register" onClick={press} disabled={disabled}>
        Daftar
      </Button>
    </UikitProvider>
  )
  render(button(false))
  fireEvent.press(screen.getByText('Daftar'))
  expect(press).toHaveBeenCalledTimes(1)
  expect(Link.mock.lastCall?.[0]).toMatchObject({ to: '/register', onPress: press })

  screen.rerender(button(true))
  expect(Link.mock.lastCall?.[0]).toMatchObject({
    to: undefined,
    disabled: true,
    onPress: undefined,
  })
  expect(Link.mock.lastCall?.[0]).toHaveProperty('onPress')
})

test('does not style a label that is an element', () => {
  render(
    <Button variant="primary">
      <Text style={{ color: 'gold' }}>Emas</Text>
    </Button>,
  )
  expect(screen.getByText('Emas').props.style).toEqual({ color: 'gold' })
})
