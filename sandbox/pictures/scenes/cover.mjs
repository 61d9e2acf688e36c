import { fitLines, text, titleOf } from '../letters.mjs'
import { mix, move, rect } from '../paint.mjs'
import { seeded } from '../random.mjs'

const papers = [
  '#7d2433',
  '#134b57',
  '#b8472e',
  '#27365f',
  '#285943',
  '#5b3a6b',
  '#3c4350',
  '#8a5a1f',
  '#2f6690',
]
const cream = '#fbf1dc'

/**
 * The cover of a premium collection: its title above the scene. The app shows it in the ratio 5:7. Wider ratios cut the
 * top and bottom off, but not the title.
 */
export function cover(scene, slug) {
  const paper = seeded(slug).pick(papers)
  const { lines, size } = fitLines(titleOf(slug), 730, 250)
  const letters = Math.min(size / 1.06, 118)
  const top = 270 - (lines.length * letters * 1.06) / 2
  return [
    rect(0, 0, 1600, 1200, paper),
    move(200, 300, 0.75, scene),
    rect(0, 0, 1600, 420, paper),
    rect(0, 420, 1600, 8, cream),
    text(436, 104, 42, 'lorvanta+', mix(paper, cream, 0.75)),
    ...lines.map((line, index) =>
      text(433, top + letters * (0.83 + index * 1.06), letters, line, cream, '', 'Lora'),
    ),
  ].join('')
}
