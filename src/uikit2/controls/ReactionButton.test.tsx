import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { AccessibilityInfo, DeviceEventEmitter, Text } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { openSheets } from '@/platform/bottomSheet/openSheets'
import { ReactionButton } from './ReactionButton'
import { ReactionProvider } from './ReactionProvider'

const reactions = {
  LIKE: { emoji: '👍', count: 3 },
  SAD: { emoji: '😢', count: 0 },
  ANGRY: undefined,
}

function renderButton(reaction?: string) {
  const onReact = jest.fn()
  render(
    <ReactionProvider>
      <ReactionButton reaction={reaction} reactions={reactions} onReact={onReact}>
        <ReactionButton.Icon placeholder={<Text>none</Text>} />
        <Text>trigger</Text>
      </ReactionButton>
    </ReactionProvider>,
  )
  return onReact
}

it('reports a pick and closes the picker', () => {
  const onReact = renderButton()
  expect(screen.getByText('none')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('trigger'))
  fireEvent.press(screen.getByText('👍'))
  expect(onReact.mock.calls).toEqual([[{ type: 'LIKE', count: 3 }]])
  expect(screen.queryByText('😢')).toBeNull()
})

it('loads missing reactions, and opens only after there are some', async () => {
  const results = [false, true]
  const refetchReactions = jest.fn(async () => results.shift() ?? true)
  const button = (offered: ComponentProps<typeof ReactionButton>['reactions']) => (
    <ReactionProvider>
      <ReactionButton reactions={offered} refetchReactions={refetchReactions}>
        <Text>trigger</Text>
      </ReactionButton>
    </ReactionProvider>
  )
  const tap = () => act(async () => void fireEvent.press(screen.getByText('trigger')))
  render(button({}))
  await tap()
  expect(screen.queryByLabelText('reaction-overlay')).toBeNull()
  await tap()
  screen.rerender(button(reactions))
  expect(screen.getByText('👍')).toBeOnTheScreen()
  expect(refetchReactions).toHaveBeenCalledTimes(2)
})

it.each([
  ['a press beside the picker', () => fireEvent.press(screen.getByLabelText('reaction-overlay'))],
  ['the back button', () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))],
  ['the opening of another screen', () => act(() => openSheets.closeAll())],
])('closes on %s without a pick', (_, close) => {
  const onReact = renderButton()
  fireEvent.press(screen.getByText('trigger'))
  close()
  expect(screen.queryByText('👍')).toBeNull()
  expect(onReact).not.toHaveBeenCalled()
})

it('moves the screen reader to the first reaction, and after the pick back to the button', () => {
  jest.useFakeTimers()
  const { sendAccessibilityEvent } = AccessibilityInfo
  const getFocused = () =>
    jest.mocked(sendAccessibilityEvent).mock.lastCall?.[0] as unknown as ReactTestInstance
  const onReact = renderButton()
  fireEvent.press(screen.getByText('trigger'))
  act(() => void jest.runAllTimers())
  // Android's click on the view that the screen reader has read.
  act(() => getFocused().props.onClick({}))
  expect(onReact.mock.calls).toEqual([[{ type: 'LIKE', count: 3 }]])
  expect(getFocused().props.accessibilityLabel).toBe('Beri reaksi')
  jest.useRealTimers()
})

it('shows the reaction of the reader only after the server has counted it', () => {
  renderButton('LIKE')
  expect(screen.getByText('👍')).toBeOnTheScreen()
  screen.unmount()
  renderButton('SAD')
  expect(screen.getByText('none')).toBeOnTheScreen()
})
