import { angleOfPoints, pointsOfAngle } from './direction'

const square = { width: 100, height: 100 }
const wide = { width: 300, height: 100 }

test.each([
  [0, square, [0.5, 1], [0.5, 0]],
  [90, wide, [0, 0.5], [1, 0.5]],
  [180, wide, [0.5, 0], [0.5, 1]],
  [135, square, [0, 0], [1, 1]],
  // The gradient line is 400 / √2 long and runs through the centre at 45°, so it begins above the box and ends below
  // it.
  [135, wide, [1 / 6, -0.5], [5 / 6, 1.5]],
])('a gradient of %i degrees in %o runs from %o to %o', (angle, box, start, end) => {
  const points = pointsOfAngle(angle, box)
  const values = [points.start.x, points.start.y, points.end.x, points.end.y]
  for (const [i, value] of [...start, ...end].entries()) expect(values[i]).toBeCloseTo(value)
})

test.each([45, 90, 200, 330])(
  '%i degrees are the same after a conversion into points and back',
  angle => {
    const { start, end } = pointsOfAngle(angle, wide)
    const line = angleOfPoints(start, end, [0, 0.3, 1], wide)
    expect((line.angle + 360) % 360).toBeCloseTo(angle)
    for (const [i, location] of [0, 0.3, 1].entries()) {
      expect(line.locations[i]).toBeCloseTo(location)
    }
  },
)

test('a gradient over half the box has its colour stops in that half', () => {
  const line = angleOfPoints({ x: 0.5, y: 0 }, { x: 1, y: 0 }, [0, 1], wide)
  expect(line.angle).toBeCloseTo(90)
  expect(line.locations[0]).toBeCloseTo(0.5)
  expect(line.locations[1]).toBeCloseTo(1)
})
