import { circle, ellipse, filled, glow, line, mix, path, shaded, times } from '../paint.mjs'

const backgrounds = [
  ['#ffd6a5', '#f08a5d'],
  ['#a8dadc', '#457b9d'],
  ['#cdeac0', '#5fa777'],
  ['#d0bdf4', '#7b5ea7'],
  ['#ffc8dd', '#d1638f'],
  ['#f2e9c9', '#c9a14a'],
  ['#bcd4e6', '#4a6fa5'],
]
const skins = ['#f0c9a4', '#d9a27a', '#c08457', '#a56a43', '#7f4f33', '#e5b48f']
const hairs = ['#1c1515', '#2b1d18', '#3a2a22', '#4a4a4e', '#8d8d92']
const clothes = [
  '#2d3a5c',
  '#b5483a',
  '#2f7f6d',
  '#e0a030',
  '#f4f1e8',
  '#6d4b7f',
  '#3b3f46',
  '#8fb3c9',
]

/** A face in flat colours. The id decides all its details. */
export function potret(random) {
  const [light, deep] = random.pick(backgrounds)
  const skin = random.pick(skins)
  const hair = random.pick(hairs)
  const shirt = random.pick(clothes)
  const style = random.pick([
    'pendek',
    'belah',
    'ikal',
    'kerudung',
    'panjang',
    'cepol',
    'kerudung',
    'topi',
  ])
  const isWoman = ['kerudung', 'panjang', 'cepol'].includes(style)
  const scarf = mix(random.pick(clothes), '#ffffff', 0.15)
  const shadow = mix(skin, '#5a2a1a', 0.32)
  return [
    shaded(
      0,
      0,
      1600,
      1200,
      [
        [0, light],
        [1, deep],
      ],
      { x1: 0, y1: 0, x2: 1, y2: 1 },
    ),
    glow(620, 330, 620, '#ffffff', 0.5),
    behind(style, hair, scarf),
    filled('M330 1200C340 960 520 900 690 880L910 880C1080 900 1260 960 1270 1200z', [
      [0, mix(shirt, '#ffffff', 0.12)],
      [1, mix(shirt, '#000000', 0.25)],
    ]),
    path('M706 730L706 880C740 950 860 950 894 880L894 730z', shadow),
    style === 'kerudung'
      ? ''
      : path(
          'M690 880L800 1010L910 880L950 905L820 1090L780 1090L650 905z',
          mix(shirt, '#ffffff', 0.45),
        ),
    ellipse(604, 590, 34, 52, shadow) + ellipse(996, 590, 34, 52, shadow),
    path(
      'M610 520C610 330 700 270 800 270C900 270 990 330 990 520C990 680 930 800 800 806C670 800 610 680 610 520z',
      skin,
    ),
    path(
      'M800 270C900 270 990 330 990 520C990 680 930 800 800 806C880 740 920 640 912 520C906 400 870 310 800 270z',
      shadow,
      'opacity=".28"',
    ),
    ellipse(690, 660, 44, 24, '#e2725b', 'opacity=".28"') +
      ellipse(910, 660, 44, 24, '#e2725b', 'opacity=".28"'),
    [706, 894]
      .map(
        x =>
          ellipse(x, 566, 19, 22, '#2a1a16') +
          circle(x + 6, 558, 6, '#ffffff') +
          line(
            `M${x - 38} ${506 + (isWoman ? 6 : 0)}Q${x} ${486} ${x + 38} ${508}`,
            mix(hair, '#2a1a16', 0.3),
            isWoman ? 9 : 15,
          ),
      )
      .join(''),
    line('M800 580C816 620 820 640 796 652', mix(skin, '#5a2a1a', 0.5), 8),
    random.chance(0.5)
      ? path(
          'M732 704C770 758 830 758 868 704C830 716 770 716 732 704z',
          '#ffffff',
          'stroke="#a8453c" stroke-width="9" stroke-linejoin="round"',
        )
      : line('M740 712Q800 752 860 712', '#a8453c', 13),
    !isWoman && random.chance(0.35)
      ? path(
          'M626 620C640 780 720 830 800 830C880 830 960 780 974 620C950 700 900 690 868 684C820 670 780 670 732 684C700 690 650 700 626 620z',
          hair,
          'opacity=".92"',
        ) + line('M752 726Q800 746 848 726', '#b5584c', 11)
      : '',
    inFront(style, hair, scarf),
    random.chance(0.38)
      ? [706, 894]
          .map(
            x =>
              `<rect x="${x - 62}" y="516" width="124" height="100" rx="40" fill="#ffffff" fill-opacity=".16" stroke="#22252c" stroke-width="11"/>`,
          )
          .join('') + line('M768 552Q800 538 832 552', '#22252c', 11)
      : '',
  ].join('')
}

function behind(style, hair, scarf) {
  if (style === 'panjang')
    return path(
      'M560 520C540 250 700 190 800 190C900 190 1060 250 1040 520C1050 720 1090 840 1040 960L560 960C510 840 550 720 560 520z',
      hair,
    )
  if (style === 'cepol') return circle(800, 190, 96, hair)
  if (style === 'kerudung')
    return path(
      'M530 560C510 250 690 180 800 180C910 180 1090 250 1070 560C1080 760 1180 900 1200 1010L400 1010C420 900 520 760 530 560z',
      mix(scarf, '#000000', 0.2),
    )
  return ''
}

function inFront(style, hair, scarf) {
  const cap = 'M596 520C580 300 690 220 800 220C910 220 1020 300 1004 520C990 430 960 400 930 380'
  if (style === 'kerudung') {
    return (
      path(
        'M800 196C640 196 560 330 566 560C572 760 660 880 800 900C940 880 1028 760 1034 560C1040 330 960 196 800 196zM800 300C900 300 962 380 962 520C962 680 900 800 800 806C700 800 638 680 638 520C638 380 700 300 800 300z',
        scarf,
        'fill-rule="evenodd"',
      ) +
      path(
        'M600 800C680 900 920 900 1000 800C1090 900 1120 980 1060 1060C900 1010 700 1010 540 1060C480 980 510 900 600 800z',
        scarf,
      ) +
      line('M640 880C740 950 880 950 980 890', mix(scarf, '#000000', 0.22), 8)
    )
  }
  if (style === 'ikal')
    return times(15, index =>
      circle(
        596 + Math.cos(Math.PI * (1 + index / 14)) * 200 + 204,
        420 + Math.sin(Math.PI * (1 + index / 14)) * 176,
        66,
        hair,
      ),
    )
  if (style === 'belah')
    return path(
      `${cap}C860 420 780 400 740 340C720 400 660 430 640 430C620 450 606 480 596 520z`,
      hair,
    )
  if (style === 'topi')
    return (
      path('M590 430C590 270 700 206 800 206C900 206 1010 270 1010 430z', scarf) +
      path(
        'M560 424C700 380 940 380 1100 440C1090 470 1060 474 1030 468C900 440 700 440 580 462C556 458 550 436 560 424z',
        mix(scarf, '#000000', 0.28),
      )
    )
  if (style === 'pendek')
    return path(`${cap}C870 360 720 350 660 400C630 430 606 470 596 520z`, hair)
  return path(`${cap}C850 400 700 420 650 370C630 420 606 470 596 520z`, hair)
}
