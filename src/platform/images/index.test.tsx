import { render, screen } from '@testing-library/react-native'
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import { CachedImage } from '.'

test('a blurred picture is drawn in few pixels, which are enlarged until they fill its frame', () => {
  render(<CachedImage uri="https://cdn.example/a.gif" blurRadius={32} />)
  const texture = screen.UNSAFE_getByProps({ renderToHardwareTextureAndroid: true })
  expect(texture.findByType(Image).props.blurRadius).toBeUndefined()

  const { left, top, width, height, transform } = StyleSheet.flatten(texture.props.style)
  const [{ scale }] = transform
  for (const [start, size] of [
    [left, width],
    [top, height],
  ]) {
    for (let frame = 200; frame <= 1440; frame += 1) {
      const from = Math.round((frame * parseFloat(start)) / 100)
      const to = Math.round((frame * (parseFloat(start) + parseFloat(size))) / 100)
      const [centre, reach] = [(from + to) / 2, ((to - from) * scale) / 2]
      expect(to - from).toBeLessThan(25)
      expect(centre - reach).toBeLessThanOrEqual(0)
      expect(centre + reach).toBeGreaterThanOrEqual(frame)
    }
  }
})
