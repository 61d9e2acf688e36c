import { render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { Gradient } from '.'

test('taps beside its children pass through it when they may', () => {
  render(
    <Gradient colors={['red', 'blue']} style={{ pointerEvents: 'box-none' }}>
      <Text>Judul</Text>
    </Gradient>,
  )
  const { children } = screen.toJSON() as ReactTestRendererJSON
  const taking = children?.filter(
    child =>
      typeof child !== 'string' && StyleSheet.flatten(child.props.style)?.pointerEvents !== 'none',
  )
  expect(taking).toEqual([expect.objectContaining({ type: 'Text' })])
})
