/*
 * Checks which texts are read as hexadecimal colours and which lengths lose their unit.
 */
import { hexToRgb } from './hexToRgb'
import { stripUnit } from './stripUnit'

// Each of three digits counts twice: "1aF" is read as 11, aa, ff, which gives 17, 170, 255.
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
