import { FilterColor } from './FilterColor'

/**
 * The values of the filters invert, sepia, saturate, hue-rotate, brightness and contrast, in this order. All are in
 * percent: for hue-rotate, 100 is the full circle.
 */
type Filters = number[]

interface Attempt {
  values: Filters
  loss: number
}

const hue = 3
const upperBounds = [100, 100, 7500, 100, 200, 200]

/**
 * Finds a chain of CSS filters that turns black into the target colour, by simultaneous perturbation
 * stochastic approximation (SPSA).
 */
export class FilterSolver {
  readonly target: FilterColor
  readonly targetHSL: ReturnType<FilterColor['hsl']>
  /** Reused, because `loss` is called about ten thousand times for one colour. */
  private readonly reusedColor = new FilterColor(0, 0, 0)

  constructor(target: FilterColor) {
    this.target = target
    this.targetHSL = target.hsl()
  }

  solve() {
    const { values, loss } = this.solveNarrow(this.solveWide())
    return { values, loss, filter: this.css(values) }
  }

  solveWide(): Attempt {
    let best: Attempt = { values: [], loss: Number.POSITIVE_INFINITY }
    for (let attempt = 0; attempt < 3 && best.loss > 25; attempt++) {
      const start = [50, 20, 3750, 50, 100, 100]
      const result = this.spsa(5, [60, 180, 18000, 600, 1.2, 1.2], 15, start, 1000)
      if (result.loss < best.loss) best = result
    }
    return best
  }

  solveNarrow(wide: Attempt): Attempt {
    const scale = wide.loss + 1
    const steps = [0.25, 0.25, 1, 0.25, 0.2, 0.2].map(step => step * scale)
    return this.spsa(wide.loss, steps, 2, wide.values, 500)
  }

  spsa(stability: number, steps: number[], c: number, start: Filters, iterations: number): Attempt {
    let best: Attempt = { values: [...start], loss: Number.POSITIVE_INFINITY }
    const values = start
    for (let k = 0; k < iterations; k++) {
      const ck = c / (k + 1) ** (1 / 6)
      const deltas = values.map(() => (Math.random() > 0.5 ? 1 : -1))
      const plus = this.loss(values.map((value, i) => value + ck * deltas[i]))
      const minus = this.loss(values.map((value, i) => value - ck * deltas[i]))
      for (let i = 0; i < values.length; i++) {
        const gradient = ((plus - minus) / (2 * ck)) * deltas[i]
        values[i] = withinBounds(values[i] - (steps[i] / (stability + k + 1)) * gradient, i)
      }
      const loss = this.loss(values)
      if (loss < best.loss) best = { values: [...values], loss }
    }
    return best
  }

  /** How far the filters miss the target; lower is better. */
  loss([invert, sepia, saturate, hueRotate, brightness, contrast]: Filters): number {
    const color = this.reusedColor
    color.set(0, 0, 0)
    color.invert(invert / 100)
    color.sepia(sepia / 100)
    color.saturate(saturate / 100)
    color.hueRotate(hueRotate * 3.6)
    color.brightness(brightness / 100)
    color.contrast(contrast / 100)
    const { h, s, l } = color.hsl()
    return (
      Math.abs(color.r - this.target.r) +
      Math.abs(color.g - this.target.g) +
      Math.abs(color.b - this.target.b) +
      Math.abs(h - this.targetHSL.h) +
      Math.abs(s - this.targetHSL.s) +
      Math.abs(l - this.targetHSL.l)
    )
  }

  css(filters: Filters): string {
    const [invert, sepia, saturate, turn, brightness, contrast] = filters.map((value, i) =>
      Math.round(i === hue ? value * 3.6 : value),
    )
    const shape = `invert(${invert}%) sepia(${sepia}%) saturate(${saturate}%)`
    return `${shape} hue-rotate(${turn}deg) brightness(${brightness}%) contrast(${contrast}%)`
  }
}

/** The hue wraps around, every other filter is clamped to its bounds. */
function withinBounds(value: number, filterIndex: number) {
  if (filterIndex !== hue) return Math.min(upperBounds[filterIndex], Math.max(0, value))
  if (value > 100) return value % 100
  return value < 0 ? 100 + (value % 100) : value
}
