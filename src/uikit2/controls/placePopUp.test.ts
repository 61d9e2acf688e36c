import { placePopUp } from './placePopUp'

const layout = { popUp: { width: 200, height: 50 }, layerWidth: 400, topInset: 0 }
const anchor = { y: 300, width: 40, height: 24 }

it.each([
  ['at the left edge', { ...layout, anchor: { ...anchor, x: 0 } }, { top: 250, left: 0 }],
  ['left of the middle', { ...layout, anchor: { ...anchor, x: 100 } }, { top: 250, left: 100 }],
  ['in the very middle', { ...layout, anchor: { ...anchor, x: 180 } }, { top: 250, left: 180 }],
  ['at the right edge', { ...layout, anchor: { ...anchor, x: 360 } }, { top: 250, right: 0 }],
  ['near the top', { ...layout, anchor: { ...anchor, x: 0, y: 20 } }, { top: 0, left: 0 }],
  [
    'raised below a status bar',
    { ...layout, anchor: { ...anchor, x: 0 }, topInset: 30, offset: 10 },
    { top: 210, left: 0 },
  ],
  [
    'wider than the layer',
    { ...layout, popUp: { width: 500, height: 50 }, anchor: { ...anchor, x: 300 } },
    { top: 250, right: 0 },
  ],
])('places a pop-up %s', (_, given, expected) => {
  expect(placePopUp(given)).toEqual(expected)
})
