import { fireEvent, render, screen } from '@testing-library/react-native'
import { Gallery } from './Gallery'

const pictures = (count: number) =>
  Array.from({ length: count }, (_, index) => `https://cdn.app.test/media/${index}.jpg`)

it.each([
  [1, 1, undefined],
  [2, 2, undefined],
  [3, 3, undefined],
  [4, 4, undefined],
  [5, 4, '+ 1'],
  [7, 4, '+ 3'],
])('renders %i pictures in %i tiles', (count, tiles, rest) => {
  render(<Gallery imageUrls={pictures(count)} />)
  expect(screen.getAllByTestId('gallery-image')).toHaveLength(tiles)
  expect(screen.queryByText(/^\+/)?.children.join('')).toBe(rest)
})

it('calls onImageClick with the index of a tile, and onMoreImageClick for the fourth', () => {
  const onImageClick = jest.fn()
  const onMoreImageClick = jest.fn()
  render(
    <Gallery
      imageUrls={pictures(6)}
      onImageClick={onImageClick}
      onMoreImageClick={onMoreImageClick}
    />,
  )
  for (const tile of screen.getAllByTestId('gallery-image')) fireEvent.press(tile)
  expect(onImageClick.mock.calls).toEqual([[0], [1], [2]])
  expect(onMoreImageClick.mock.calls).toEqual([[]])
})

it('marks the blurred pictures among the first three', () => {
  const [first, ...others] = pictures(4)
  const { rerender } = render(<Gallery imageUrls={[{ url: first, blur: 40 }, ...others]} />)
  expect(screen.getAllByTestId('eye-off')).toHaveLength(1)
  rerender(<Gallery imageUrls={pictures(4)} blur={400} />)
  expect(screen.getAllByTestId('eye-off')).toHaveLength(3)
})
