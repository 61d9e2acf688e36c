import { render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { Gradient } from '.'

test('with `box-none` only the children take touches', () => {
  render(
    <Gradient colors={['red', 'blue']} style={{ pointerEvents: 'box-none' }}>
      <Text>Judul</Text>
    </Gradient>,
  )
  const { children } = screen.toJSON() as ReactTestRendererJSON
  const touchable = children?.filter(
    child =>
      typeof child !== 'string' && StyleSheet.flatten(child.props.style)?.pointerEvents !== 'none',
  )
  expect(touchable).toEqual([expect.objectContaining({ type: 'Text' })])
})
