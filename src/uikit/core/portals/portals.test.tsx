import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { BlackPortal, PortalProvider, WhitePortal } from './portals'

const page = (hint: string | null, isInside = true) => (
  <PortalProvider>
    <WhitePortal name="tooltip" />
    {isInside && (
      <PortalProvider>
        <BlackPortal name="tooltip">
          <Text>tidak sampai</Text>
        </BlackPortal>
      </PortalProvider>
    )}
    {hint && (
      <BlackPortal name="tooltip">
        <Text>{hint}</Text>
      </BlackPortal>
    )}
  </PortalProvider>
)

test('a destination renders the content of its source until that unmounts', () => {
  render(page('halo'))
  expect(screen.getByText('halo')).toBeTruthy()
  expect(screen.queryByText('tidak sampai')).toBeNull()
  screen.rerender(page('hai'))
  expect(screen.getByText('hai')).toBeTruthy()
  screen.rerender(page(null))
  expect(screen.queryByText('hai')).toBeNull()
})

test('a source that is rendered before its destination appears when the provider re-renders', () => {
  const late = () => (
    <PortalProvider>
      <BlackPortal name="a">
        <Text>isi</Text>
      </BlackPortal>
      <WhitePortal name="a" />
    </PortalProvider>
  )
  render(late())
  expect(screen.queryByText('isi')).toBeNull()
  screen.rerender(late())
  expect(screen.getByText('isi')).toBeTruthy()
})

test('a source that changes its name moves its content', () => {
  const board = (name: string) => (
    <PortalProvider>
      {['a', 'b'].map(place => (
        <Text key={place} testID={place}>
          <WhitePortal name={place} />
        </Text>
      ))}
      <BlackPortal name={name}>
        <Text>isi</Text>
      </BlackPortal>
    </PortalProvider>
  )
  render(board('a'))
  expect(screen.getByTestId('a')).toHaveTextContent('isi')
  screen.rerender(board('b'))
  expect(screen.getByTestId('a')).toHaveTextContent('')
  expect(screen.getByTestId('b')).toHaveTextContent('isi')
})
