export const ridge = (random, level, height) => {
  const points = Array.from({ length: 17 }, (_, i) => [i * 100, level - random.next() * height])
  return `M0 1200 ${points.map(([x, y]) => `L${x} ${y.toFixed(0)}`).join(' ')} L1600 1200z`
}
