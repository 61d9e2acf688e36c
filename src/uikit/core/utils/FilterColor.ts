/**
 * Models CSS filter functions as arithmetic on one mutable colour. The colour matrix filters go
 * through `multiply`, brightness and contrast through `linear`, and all of them end in `set`,
 * which clamps. Because clamping happens after every step and loses what lies outside the range,
 * the order of calls matters. `FilterSolver` applies them in the order of its CSS text and then
 * compares the channels and `hsl()` with the target.
 */
type Matrix = readonly [number, number, number, number, number, number, number, number, number]

/** A colour to which CSS filter functions can be applied. Its channels stay within 0 to 255. */
export class FilterColor {
  r = 0
  g = 0
  b = 0

  constructor(r: number, g: number, b: number) {
    this.set(r, g, b)
  }

  /**
   * Rounds only for the text; the channels keep their fractions between filters.
   */
  toString() {
    return `rgb(${Math.round(this.r)}, ${Math.round(this.g)}, ${Math.round(this.b)})`
  }

  set(r: number, g: number, b: number) {
    this.r = this.clamp(r)
    this.g = this.clamp(g)
    this.b = this.clamp(b)
  }

  /**
   * The angle is in degrees. The weights of each row add up to 1 at any angle, so greys stay as
   * they are.
   */
  hueRotate(angle = 0) {
    const sin = Math.sin((angle / 180) * Math.PI)
    const cos = Math.cos((angle / 180) * Math.PI)
    this.multiply([
      0.213 + cos * 0.787 - sin * 0.213,
      0.715 - cos * 0.715 - sin * 0.715,
      0.072 - cos * 0.072 + sin * 0.928,
      0.213 - cos * 0.213 + sin * 0.143,
      0.715 + cos * 0.285 + sin * 0.14,
      0.072 - cos * 0.072 - sin * 0.283,
      0.213 - cos * 0.213 - sin * 0.787,
      0.715 - cos * 0.715 + sin * 0.715,
      0.072 + cos * 0.928 + sin * 0.072,
    ])
  }

  grayscale(amount = 1) {
    const rest = 1 - amount
    this.multiply([
      0.2126 + 0.7874 * rest,
      0.7152 - 0.7152 * rest,
      0.0722 - 0.0722 * rest,
      0.2126 - 0.2126 * rest,
      0.7152 + 0.2848 * rest,
      0.0722 - 0.0722 * rest,
      0.2126 - 0.2126 * rest,
      0.7152 - 0.7152 * rest,
      0.0722 + 0.9278 * rest,
    ])
  }

  /**
   * White at full strength gives a red of 1.351 * 255, which is clamped to 255, and a blue of
   * about 239.
   */
  sepia(amount = 1) {
    const rest = 1 - amount
    this.multiply([
      0.393 + 0.607 * rest,
      0.769 - 0.769 * rest,
      0.189 - 0.189 * rest,
      0.349 - 0.349 * rest,
      0.686 + 0.314 * rest,
      0.168 - 0.168 * rest,
      0.272 - 0.272 * rest,
      0.534 - 0.534 * rest,
      0.131 + 0.869 * rest,
    ])
  }

  saturate(amount = 1) {
    this.multiply([
      0.213 + 0.787 * amount,
      0.715 - 0.715 * amount,
      0.072 - 0.072 * amount,
      0.213 - 0.213 * amount,
      0.715 + 0.285 * amount,
      0.072 - 0.072 * amount,
      0.213 - 0.213 * amount,
      0.715 - 0.715 * amount,
      0.072 + 0.928 * amount,
    ])
  }

  multiply(m: Matrix) {
    const { r, g, b } = this
    this.set(
      r * m[0] + g * m[1] + b * m[2],
      r * m[3] + g * m[4] + b * m[5],
      r * m[6] + g * m[7] + b * m[8],
    )
  }

  brightness(amount = 1) {
    this.linear(amount)
  }

  contrast(amount = 1) {
    // The intercept keeps the middle, 127.5, fixed: an amount of 2 turns 100 into 200 - 127.5 =
    // 72.5.
    this.linear(amount, -0.5 * amount + 0.5)
  }

  linear(slope = 1, intercept = 0) {
    const change = (channel: number) => channel * slope + 255 * intercept
    this.set(change(this.r), change(this.g), change(this.b))
  }

  invert(amount = 1) {
    // At 0.5 every channel becomes 127.5, whatever it was before.
    const change = (channel: number) => 255 * (amount + (channel / 255) * (1 - 2 * amount))
    this.set(change(this.r), change(this.g), change(this.b))
  }

  /** Hue, saturation and lightness in percent. A hue of 100 is the full circle. */
  hsl() {
    const [r, g, b] = [this.r / 255, this.g / 255, this.b / 255]
    const max = Math.max(r, g, b)
    const min = Math.min(r, g, b)
    const l = (max + min) / 2
    // Greys have no hue, and going on would divide by a difference of zero.
    if (max === min) return { h: 0, s: 0, l: l * 100 }

    const d = max - min
    const s = l > 0.5 ? d / (2 - max - min) : d / (max + min)
    let h = (r - g) / d + 4
    // Adding 6 keeps the hue from being negative: (255, 0, 255) gives -1 + 6 = 5, which is 83.3
    // percent.
    if (max === r) h = (g - b) / d + (g < b ? 6 : 0)
    else if (max === g) h = (b - r) / d + 2
    return { h: (h / 6) * 100, s: s * 100, l: l * 100 }
  }

  clamp(value: number) {
    return Math.min(255, Math.max(0, value))
  }
}
