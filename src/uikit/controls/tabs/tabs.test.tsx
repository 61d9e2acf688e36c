import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import { Tabs, type TabsHandle } from './Tabs'

const routes = ['Beranda', 'Bola', 'Bisnis'].map(title => ({ key: title, title }))
const scene = ({ route }: { route: { title?: string } }) => <Text>{`Halaman ${route.title}`}</Text>

test('calls onTabChanged after a press, but not after setIndex', () => {
  const changed = jest.fn()
  const tabs = createRef<TabsHandle>()
  render(<Tabs ref={tabs} routes={routes} scene={scene} onTabChanged={changed} />)
  fireEvent.press(screen.getByLabelText('Bisnis'))
  expect(changed).toHaveBeenCalledWith(2)
  act(() => tabs.current?.setIndex(1))
  expect(screen.getByLabelText('Bola')).toBeSelected()
  expect(changed).toHaveBeenCalledTimes(1)
})

test('when routes becomes shorter than the active index, the last tab is shown', () => {
  const tabs = createRef<TabsHandle>()
  render(<Tabs ref={tabs} routes={routes} scene={scene} />)
  act(() => tabs.current?.setIndex(2))
  screen.rerender(<Tabs ref={tabs} routes={routes.slice(0, 2)} scene={scene} />)
  expect(screen.getByText('Halaman Bola')).toBeTruthy()
  screen.rerender(<Tabs ref={tabs} routes={[]} scene={scene} />)
  expect(screen.toJSON()).toBeNull()
})
