/*
 * Tests the colour helpers together with the small CSS formatters and `memoize`. Exact results are
 * expected except from the filter solver, which draws random numbers and is therefore held only to
 * a limit and a text pattern.
 */
import { stringToColor } from '../../controls/avatars/stringToColor'
import { FilterColor } from './FilterColor'
import { FilterSolver } from './FilterSolver'
import { getStyleObjectFromString } from './getStyleObjectFromString'
import { hexToFilter } from './hexToFilter'
import { hexToRgb } from './hexToRgb'
import { memoize } from './memoize'
import { rgbToHex } from './rgbToHex'
import { valueToCssShorthandProperties } from './valueToCssShorthandProperties'
import { valueToUnit } from './valueToUnit'
import { withAlpha } from './withAlpha'

test('parses colours of three and six digits only', () => {
  for (const color of ['#abc', 'abc', '#aabbcc', 'AABBCC']) {
    expect(hexToRgb(color)).toEqual([170, 187, 204])
  }
  // `hexToRgb` throws for these, whereas `withAlpha` has to return something falsy for the same
  // input. Four and eight digits, the forms with alpha, are refused as well.
  for (const color of ['', '#a', '#abcd', '#aabbccdd', 'transparent', '#ggg']) {
    expect(() => hexToRgb(color)).toThrow('Invalid hex input for transformation')
    expect(withAlpha(color, 1)).toBeFalsy()
  }
  expect(rgbToHex(10, 0, 255)).toBe('#0a00ff')
})

test.each([
  ['abc', ['#627801', '#FFFFFF']],
  ['daun', ['#d6ef2e', '#000000']],
  ['', ['#000000', '#FFFFFF']],
])('the name "%s" has the colours %j', (name, pair) => expect(stringToColor(name)).toEqual(pair))

test('finds filters that come close to the colour', () => {
  const [red, green, blue] = hexToRgb('#038383')
  const { loss, filter } = new FilterSolver(new FilterColor(red, green, blue)).solve()
  // The same limit at which `solveWide` stops trying new starts.
  expect(loss).toBeLessThan(25)
  expect(filter).toMatch(
    /^invert\(\d+%\) sepia\(\d+%\) saturate\(\d+%\) hue-rotate\(\d+deg\) brightness\(\d+%\) contrast\(\d+%\)$/,
  )
  expect(hexToFilter('#12')).toBeNull()
  // These values leave black unchanged: nothing is inverted, toned or turned, and 100 percent is
  // neutral for the other three. The loss against a black target is then exactly 0.
  expect(new FilterSolver(new FilterColor(0, 0, 0)).loss([0, 0, 100, 0, 100, 100])).toBe(0)
})

test('formats lengths for CSS', () => {
  expect([valueToUnit(1.5), valueToUnit('50%'), valueToUnit(50, '%'), valueToUnit()]).toEqual([
    '1.5px',
    '50%',
    '50%',
    '0px',
  ])
  expect(valueToCssShorthandProperties('margin', 16)).toBe('margin: 16px')
  // With two values, the first is for top and bottom, the second for left and right.
  expect(valueToCssShorthandProperties('margin', [4, 8])).toBe(
    'margin-top: 4px;\nmargin-bottom: 4px;\nmargin-left: 8px;\nmargin-right: 8px;',
  )
  for (const values of [[], [1, 2, 3, 4, 5]]) {
    expect(() => valueToCssShorthandProperties('padding', values)).toThrow('values length')
  }
  expect(getStyleObjectFromString('color: red !important; background-color:blue;')).toEqual({
    color: 'red',
    backgroundColor: 'blue',
  })
})

test('memoize caches only truthy results', () => {
  const work = jest.fn((argument: number) => argument)
  const memoized = memoize(work)
  for (const argument of [0, 0, 1, 1]) memoized(argument)
  // The function returns its argument, so 0 is falsy and computed twice, while 1 is computed once:
  // 2 + 1 = 3.
  expect(work).toHaveBeenCalledTimes(3)
})
