/*
 * Checks the colour, length and map helpers that `uikitUtils` exports.
 */
import { hexToFilter, hexToRgb, mapsAreEqual, stripUnit } from './uikitUtils'

it.each([
  ['#fff', [255, 255, 255]],
  ['1aF', [17, 170, 255]],
  ['FF8000', [255, 128, 0]],
  ['#ffff', null],
  [' #ffffff', null],
  ['red', null],
])('reads the colour %j', (text, expected) => {
  expect(hexToRgb(text)).toEqual(expected)
})

it.each([
  ['16px', 16],
  ['1.5em', 1.5],
  ['30% ', '30% '],
  ['auto', 'auto'],
  [24, 24],
])('strips the unit of %j', (value, expected) => {
  expect(stripUnit(value)).toBe(expected)
})

it('returns a CSS filter for a hexadecimal colour, and null for a colour name', () => {
  expect(hexToFilter('red')).toBeNull()
  // Only the form of the filter is checked, so its percentages may change.
  expect(hexToFilter('#00B1B1')).toMatch(/^invert\(\d+%\) sepia\(\d+%\).* contrast\(\d+%\)$/)
})

it('compares maps by their entries', () => {
  // Both keys share this object because values are compared by identity, not by content.
  const record = {}
  const map = new Map([
    ['a', record],
    ['b', record],
  ])
  expect(mapsAreEqual(map, new Map([...map].reverse()))).toBe(true)
  expect(mapsAreEqual(map, new Map([['a', record]]))).toBe(false)
  // The second "b" replaces the first, so the sizes still match and only the new `{}` makes the
  // maps differ.
  expect(mapsAreEqual(map, new Map([...map, ['b', {}]]))).toBe(false)
})
