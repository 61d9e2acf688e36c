import { fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { InteractionCount } from './InteractionCount'

const lineHeight = 20 * Dimensions.get('window').fontScale
const layOut = (text: string, lines: number) => {
  const layout = { height: lines * lineHeight }
  fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout } })
}

test('a count that needs a second line loses its noun, and then its number, until it changes', () => {
  render(<InteractionCount count={301} noun="reaksi" />)
  layOut('301 reaksi', 1)
  layOut('301 reaksi', 2)
  layOut('301', 2)
  expect(screen.queryByText(/301/)).toBeNull()
  screen.rerender(<InteractionCount count={82} noun="reaksi" />)
  expect(screen.getByText('82 reaksi')).toBeTruthy()
})
