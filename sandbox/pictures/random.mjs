/** Random numbers that depend on the text alone, so that a picture looks the same at every start. */
export function seeded(text) {
  let state = 2166136261
  for (const char of String(text)) state = Math.imul(state ^ char.codePointAt(0), 16777619)
  // Mixes the bits, so that similar ids don't get similar pictures.
  state = Math.imul(state ^ (state >>> 16), 0x85ebca6b)
  state = Math.imul(state ^ (state >>> 13), 0xc2b2ae35)
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
  return {
    next,
    between: (low, high) => low + next() * (high - low),
    whole: (low, high) => Math.floor(low + next() * (high - low + 1)),
    pick: list => list[Math.floor(next() * list.length)],
    chance: share => next() < share,
    shuffle: list => {
      const left = [...list]
      return list.map(() => left.splice(Math.floor(next() * left.length), 1)[0])
    },
  }
}
