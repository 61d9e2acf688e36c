/** SHA-256 in JavaScript, for pages without https, where `crypto.subtle` is undefined. */
export function digest(message: Uint8Array) {
  const words = new DataView(padded(message))
  const state = fractions(8, 1 / 2)
  const constants = fractions(64, 1 / 3)
  const schedule = new Int32Array(64)

  for (let block = 0; block < words.byteLength; block += 64) {
    for (let i = 0; i < 64; i++) {
      schedule[i] = i < 16 ? words.getInt32(block + i * 4) : nextWord(schedule, i)
    }
    let [a, b, c, d, e, f, g, h] = state
    for (let i = 0; i < 64; i++) {
      const mix = rotateRight(e, 6) ^ rotateRight(e, 11) ^ rotateRight(e, 25)
      const first = (h + mix + ((e & f) ^ (~e & g)) + constants[i] + schedule[i]) | 0
      const second =
        (rotateRight(a, 2) ^ rotateRight(a, 13) ^ rotateRight(a, 22)) +
        ((a & b) ^ (a & c) ^ (b & c))
      h = g
      g = f
      f = e
      e = (d + first) | 0
      d = c
      c = b
      b = a
      a = (first + second) | 0
    }
    for (const [i, value] of [a, b, c, d, e, f, g, h].entries()) state[i] = (state[i] + value) | 0
  }
  return Array.from(state, word => (word >>> 0).toString(16).padStart(8, '0')).join('')
}

function nextWord(words: Int32Array, i: number) {
  const near = words[i - 2]
  const far = words[i - 15]
  const mixedNear = rotateRight(near, 17) ^ rotateRight(near, 19) ^ (near >>> 10)
  const mixedFar = rotateRight(far, 7) ^ rotateRight(far, 18) ^ (far >>> 3)
  return (words[i - 16] + mixedFar + words[i - 7] + mixedNear) | 0
}

const rotateRight = (word: number, by: number) => (word >>> by) | (word << (32 - by))

/** The message, a one bit, zeros, and the length in bits, padded to blocks of 64 bytes. */
function padded(message: Uint8Array) {
  const bytes = new Uint8Array((((message.length + 8) >> 6) + 1) * 64)
  bytes.set(message)
  bytes[message.length] = 0x80
  const view = new DataView(bytes.buffer)
  view.setUint32(bytes.length - 8, Math.floor(message.length / 2 ** 29))
  view.setUint32(bytes.length - 4, message.length << 3)
  return bytes.buffer
}

/** The first 32 bits of the fractional parts of the primes' roots, which the standard uses as constants. */
function fractions(count: number, power: number) {
  const found: number[] = []
  for (let n = 2; found.length < count; n++) {
    if (isPrime(n)) found.push(((n ** power % 1) * 2 ** 32) | 0)
  }
  return Int32Array.from(found)
}

function isPrime(n: number) {
  for (let divisor = 2; divisor * divisor <= n; divisor++) if (n % divisor === 0) return false
  return true
}
