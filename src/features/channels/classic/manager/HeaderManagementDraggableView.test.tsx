import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { mockClient } from '@/testing/mockClient'
import type { ChannelEntry } from './channelEntries'
import { HeaderManagementDraggableView } from './HeaderManagementDraggableView'

test.each([
  [['Tambah e', 'Tambah f'], 'abcdef'],
  [['Tambah e', 'Tambah e'], 'abcde'],
  [['Hapus a', 'Tambah e'], 'bcde'],
  // At least three channels stay.
  [['Hapus a', 'Hapus b'], 'bcd'],
])('after quick taps on %j the channels are %s', (names, expected) => {
  const channels = [...'abcdef'].map(id => ({ id, object: { id, name: id } }) as ChannelEntry)
  const { client } = mockClient({ setUserMenuItems: new Promise(() => {}) })
  render(
    <ApolloProvider client={client}>
      <HeaderManagementDraggableView
        aliasID={names.join()}
        allMenuItemsData={channels}
        userMenuData={channels.slice(0, 4)}
      />
    </ApolloProvider>,
  )
  act(() => {
    for (const button of names.map(name => screen.getByLabelText(name))) fireEvent.press(button)
  })
  const selected = screen.getAllByLabelText(/^Hapus/)
  expect(selected.map(row => row.props.accessibilityLabel.at(-1)).join('')).toBe(expected)
})
