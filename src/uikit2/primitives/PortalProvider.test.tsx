import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { BlackPortal, PortalProvider, WhitePortal } from './PortalProvider'

function Screen({ name, text }: { name?: string; text?: string }) {
  return (
    <PortalProvider>
      <Text testID="first">
        <WhitePortal name="first" />
      </Text>
      <Text testID="second">
        <WhitePortal name="second" />
      </Text>
      {name && <BlackPortal name={name}>{text}</BlackPortal>}
    </PortalProvider>
  )
}

it('draws the content of a source at the destination of its name, as long as both agree', () => {
  const { rerender } = render(<Screen name="first" text="one" />)
  expect(screen.getByTestId('first')).toHaveTextContent('one')

  rerender(<Screen name="second" text="two" />)
  expect(screen.getByTestId('first')).toHaveTextContent('')
  expect(screen.getByTestId('second')).toHaveTextContent('two')

  rerender(<Screen />)
  expect(screen.getByTestId('second')).toHaveTextContent('')
})

it('shows nothing without a provider', () => {
  render(
    <BlackPortal name="first">
      <Text>lost</Text>
    </BlackPortal>,
  )
  expect(screen.queryByText('lost')).toBeNull()
})
