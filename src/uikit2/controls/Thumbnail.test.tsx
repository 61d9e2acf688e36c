import { render, screen } from '@testing-library/react-native'
import { Image } from '../primitives/Image'
import { PLACEHOLDER_IMAGE } from './extractFromExternal'
import { Thumbnail, type ThumbnailProps } from './Thumbnail'

const source = 'https://cdn.app.test/image/upload/v1/pasar.jpg'

it.each<[ThumbnailProps, RegExp | string]>([
  [{ src: source }, /q_auto:good,w_640,ar_16:9\/v1\/pasar\.webp$/],
  [{ src: source, width: 64, aspectRatio: [1, 1] }, /q_auto:good,w_64,ar_1:1\//],
  [{ src: source, blur: 0, imageQuality: 'best' }, /c_fill,q_auto:best/],
  [{ src: source, blur: 40 }, /e_blur:40/],
  [
    { src: 'https://www.youtube.com/watch?v=abcdefghijk', width: 64 },
    'https://img.youtube.com/vi/abcdefghijk/mqdefault.jpg',
  ],
  [{ src: 'https://www.facebook.com/watch/?v=123' }, PLACEHOLDER_IMAGE],
  [{ src: 'https://example.org/video.mp4' }, PLACEHOLDER_IMAGE],
  [{ src: null }, ''],
])('renders %j', (props, address) => {
  render(<Thumbnail {...props} />)
  expect(screen.UNSAFE_getByType(Image).props.background).toEqual(
    typeof address === 'string' ? address : expect.stringMatching(address),
  )
})
