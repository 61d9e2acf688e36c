import { ridge } from '../shapes.mjs'

export function landscape(random) {
  const [top, low, hills] = random.pick([
    ['#16325c', '#f4a261', '#1d3557'],
    ['#2a6f97', '#ffe5b4', '#14532d'],
    ['#0b3954', '#bfd7ea', '#2d4739'],
  ])
  const layers = [0, 1, 2, 3].map(
    i => `<path d="${ridge(random, 620 + i * 130, 150 - i * 25)}" fill="${hills}" opacity="${0.35 + i * 0.2}"/>`,
  )
  return `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".8" stop-color="${low}"/></linearGradient></defs>
    <rect width="1600" height="1200" fill="url(#sky)"/><circle cx="${random.whole(500, 1100)}" cy="480" r="80" fill="#fff6df"/>${layers.join('')}`
}
