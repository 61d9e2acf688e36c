/*
 * Checks on one 400 by 800 area that a released button snaps to the nearer side and stays between
 * the bars.
 */
import { restingPlace } from './restingPlace'

const area = { width: 400, height: 800 }
/**
 * With these, y is kept from 100 + 20 = 120 to 800 - 60 - 100 - 30 = 610.
 */
const insets = { top: 20, bottom: 30 }

test.each([
  ['the side is chosen by the left edge', { x: 199, y: 300 }, { x: 16, y: 300 }],
  ['the middle belongs to the right', { x: 200, y: 300 }, { x: 324, y: 300 }],
  ['clear of the header', { x: 390, y: -50 }, { x: 324, y: 120 }],
  ['clear of the tab bar', { x: -50, y: 790 }, { x: 16, y: 610 }],
])('%s', (_name, place, rest) => {
  expect(restingPlace(place, area, insets)).toEqual(rest)
})
