import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { colors } from '../primitives/colors'
import { NativeUIKit } from '../primitives/NativeUIKit'
import { UikitProvider } from '../primitives/UikitContext'
import { Button } from './Button'
import { ClickableContainer } from './ClickableContainer'

const styleOf = (tag: string) => StyleSheet.flatten(screen.getByTestId(tag).props.style)

it('changes its colours while it is pressed', () => {
  render(<Button qaTag="save">Simpan</Button>)
  expect(styleOf('save').backgroundColor).toBe(colors.cyan70)
  fireEvent(screen.getByTestId('save'), 'pressIn')
  expect(styleOf('save').backgroundColor).toBe(colors.cyan80)
  fireEvent(screen.getByTestId('save'), 'pressOut')
  expect(styleOf('save').backgroundColor).toBe(colors.cyan70)
})

it('shows either its label or its only icon', () => {
  const icon = { name: 'search' } as const
  const { rerender } = render(<Button icon={icon}>Cari</Button>)
  expect(screen.getByText('Cari')).toBeOnTheScreen()
  expect(screen.queryByTestId('search')).toBeNull()
  rerender(<Button icon={icon} />)
  expect(screen.getByTestId('search')).toBeOnTheScreen()
})

it('ignores presses while disabled', () => {
  const onClick = jest.fn()
  render(
    <Button disabled onClick={onClick}>
      Simpan
    </Button>,
  )
  fireEvent.press(screen.getByText('Simpan'))
  expect(onClick).not.toHaveBeenCalled()
})

it('renders the link component of the app when it has a path', () => {
  const Link = jest.fn(() => null)
  const kit = new NativeUIKit('', Link, undefined, 'https://cdn.app.test/image/upload')
  const onClick = jest.fn()
  render(
    <UikitProvider value={kit}>
      <Button to="/menu" onClick={onClick} qaTag="menu" />
    </UikitProvider>,
  )
  expect(Link).toHaveBeenCalledWith(
    expect.objectContaining({ to: '/menu', onPress: onClick, testID: 'menu' }),
    undefined,
  )
})

it('stops the propagation of a tap on a clickable container', () => {
  const onClick = jest.fn()
  const event = { stopPropagation: jest.fn(), preventDefault: jest.fn() }
  render(
    <ClickableContainer onClick={onClick}>
      <Button disabled>inner</Button>
    </ClickableContainer>,
  )
  fireEvent.press(screen.getByText('inner'), event)
  expect(onClick).toHaveBeenCalledWith(event)
  expect(event.stopPropagation).toHaveBeenCalled()
})
