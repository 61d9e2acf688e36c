import { placeBubble } from './placeBubble'

const anchor = { x: 160, y: 100, width: 40, height: 20 }
const common = { bubble: { width: 200, height: 50 }, windowWidth: 360, offset: 0, shift: -12 }

test.each([
  [160, { top: 122, left: 80 }, 'center'],
  [10, { top: 122, left: 20 }, 'flex-start'],
  [300, { top: 122, right: 20 }, 'flex-end'],
])('a bubble below an anchor at %d stays within the window', (x, place, align) => {
  const { arrows, ...placed } = placeBubble({
    ...common,
    position: 'bottom',
    anchor: { ...anchor, x },
  })
  expect(placed).toEqual(place)
  expect(arrows).toEqual({ before: true, after: false, align })
})

test('a bubble beside an anchor is on the wider side, or below the anchor if it fits on neither', () => {
  const atTheEdge = { ...anchor, x: 320, width: 36 }
  expect(placeBubble({ ...common, position: 'side-by-side', anchor: atTheEdge })).toMatchObject({
    top: 85,
    right: 40,
    arrows: { before: false, after: true },
  })
  expect(placeBubble({ ...common, position: 'side-by-side', anchor })).toMatchObject({ top: 120 })
})
