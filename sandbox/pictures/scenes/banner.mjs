import { house } from '../figures.mjs'
import { text, titleOf } from '../letters.mjs'
import { circle, ellipse, filled, glow, line, move, path, rect, shaded, times } from '../paint.mjs'

const field = '#0f3d3e'
const dark = '#0b2f33'
const lit = '#ffd98a'

/**
 * The sponsor's banner above the prayer times: a mosque before dawn, and a glass of tea. In its ratio of 16:5 only the
 * heights from 350 to 850 are visible.
 */
export const spanduk = (random, id) =>
  [
    shaded(0, 340, 1600, 520, [
      [0, '#1c5a66'],
      [0.55, '#6f9a90'],
      [1, '#ffcf8f'],
    ]),
    times(26, () =>
      circle(random.between(700, 1600), random.between(360, 560), random.between(1.5, 3.5), '#fff'),
    ),
    path('M1290 402A56 56 0 1 0 1338 482A46 46 0 1 1 1290 402z', '#fff3cf'),
    glow(980, 850, 420, '#ffe2a8', 0.8),
    times(8, index =>
      move(640 + index * 136, 850, 0.8 + (index % 3) * 0.16, house(dark, '#0e3a3f', lit)),
    ),
    mosque,
    shaded(
      0,
      340,
      1000,
      520,
      [
        [0, field],
        [0.55, field],
        [1, field, 0],
      ],
      { x2: 1, y2: 0 },
    ),
    move(1420, 830, 1, tea),
    text(90, 610, 150, titleOf(id.replace('spanduk-', '')), '#fbf1dc', '', 'Lora'),
    text(94, 710, 56, 'Teman sahur dan buka', lit),
  ].join('')

const minaret = x =>
  rect(x - 14, 540, 28, 320, dark) +
  rect(x - 24, 596, 48, 12, dark) +
  path(`M${x - 20} 542L${x} 470L${x + 20} 542z`, dark)

const mosque = [
  minaret(850) + minaret(1130),
  path('M900 690C868 620 930 576 990 530C1050 576 1112 620 1080 690z', dark),
  line('M990 530L990 500', dark, 5),
  circle(990, 496, 8, lit),
  rect(890, 686, 200, 170, dark),
  times(3, index =>
    path(
      `M${914 + index * 58} 800L${914 + index * 58} 744a18 22 0 0 1 36 0L${950 + index * 58} 800z`,
      lit,
    ),
  ),
].join('')

const tea = [
  ellipse(0, 0, 150, 22, '#f4ead5'),
  ellipse(0, -6, 104, 13, '#d8c8a8'),
  filled('M-84 -220L84 -220L62 -10C40 0 -40 0 -62 -10z', [
    [0, '#e58a3a'],
    [1, '#a8451f'],
  ]),
  path('M-92 -270L92 -270L84 -220L-84 -220z', '#ffffff', 'opacity=".4"'),
  path('M-66 -210L-42 -210L-34 -24L-50 -24z', '#ffffff', 'opacity=".3"'),
  ellipse(0, -220, 84, 12, '#f0a556'),
  ellipse(0, -270, 92, 12, 'none', 'stroke="#ffffff" stroke-width="5" opacity=".8"'),
  ...[-34, 0, 34].map(x =>
    line(`M${x} -290q-18 -26 0 -52t0 -52t0 -52`, '#ffffff', 8, 'opacity=".5"'),
  ),
].join('')
