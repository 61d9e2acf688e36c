import { getIndexAtOffset, snapPoints } from './snapPoints'

const row = { count: 3, containerPadding: 6, itemEdgePadding: 14 }

test('a card is shown at the offset where the previous one has left the row', () => {
  const headline = snapPoints({ ...row, width: 400, isFullWidth: false })
  expect(headline).toEqual({ slotWidth: 340, offsets: [323, 663, 1003] })
  const full = { ...row, width: 360, isFullWidth: true, itemEdgePadding: 0 }
  expect(snapPoints(full).offsets).toEqual([360, 720, 1080])
})

test.each([
  [0, 0],
  [0.6, 0],
  [323.4, 1],
  [640, 2],
  [1200, 0],
])('a swipe that ends at %s shows card %s', (offset, index) => {
  expect(getIndexAtOffset(offset, [323, 663, 1003])).toBe(index)
})
