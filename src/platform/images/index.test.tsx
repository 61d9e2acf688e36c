import { render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import { CachedImage } from '.'

test('a blurred picture is rendered into a texture of a few pixels, which is scaled up to fill the frame', () => {
  render(<CachedImage uri="https://cdn.example/a.gif" blurRadius={32} />)
  const texture = screen.UNSAFE_getByProps({ renderToHardwareTextureAndroid: true })
  expect(texture.findByType(Image).props.blurRadius).toBeUndefined()

  const { left, top, width, height, minWidth, minHeight, transform } = StyleSheet.flatten(
    texture.props.style,
  )
  const [{ scale }] = transform
  // Many phones have only two pixels per point. A row's position isn't always a whole pixel.
  const density = 2
  for (const frame of [90, 120, 160, 300, 720, 1440])
    for (const position of [0, 0.25, 0.5, 0.75])
      for (const [start, share, minimum] of [
        [left, width, minWidth],
        [top, height, minHeight],
      ]) {
        const edge = position + (frame * parseFloat(start)) / 100
        const size = Math.max((frame * parseFloat(share)) / 100, minimum * density)
        const [from, to] = [Math.round(edge), Math.round(edge + size)]
        const [centre, reach] = [(from + to) / 2, ((to - from) * scale) / 2]
        expect(to - from).toBeLessThan(25)
        expect(centre - reach).toBeLessThanOrEqual(Math.round(position))
        expect(centre + reach).toBeGreaterThanOrEqual(Math.round(position + frame))
      }
})
