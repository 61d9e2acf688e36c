import { getReleasedPosition } from './buttonPosition'

const area = { width: 400, height: 800 }
const insets = { top: 20, bottom: 30 }

test.each([
  ['the left edge of the button decides on the side', { x: 199, y: 300 }, { x: 16, y: 300 }],
  ['the middle counts as the right half', { x: 200, y: 300 }, { x: 324, y: 300 }],
  ['not below the header', { x: 390, y: -50 }, { x: 324, y: 120 }],
  ['not below the tab bar', { x: -50, y: 790 }, { x: 16, y: 610 }],
])('%s', (_name, position, expected) => {
  expect(getReleasedPosition(position, area, insets)).toEqual(expected)
})
