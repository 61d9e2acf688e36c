import type { TextSize } from '../../core/primitives/textStyleMaps'
import type { PaletteName } from '../../core/theme/colors'

interface Label {
  text: string
  color: PaletteName
  icon?: string
}

const labels: Record<string, Label> = {
  HEADLINE: { text: 'HEADLINE', color: 'red' },
  'USER ONLY': { text: 'KHUSUS PENGGUNA', color: 'blue' },
  'APP ONLY': { text: 'KHUSUS APLIKASI', color: 'blue' },
  FEATURED: { text: 'PILIHAN EDITOR', color: 'cyan' },
  EXCLUSIVE: { text: 'EXCLUSIVE', color: 'green' },
  RECOMMENDATION: { text: 'REKOMENDASI', color: 'orange' },
  'MEMBER ONLY': { text: 'MEMBER ONLY', color: 'red', icon: 'lock-red' },
  PINNED: { text: 'PINNED STORY', color: 'gray60', icon: 'pin-gray' },
  'PAID CONTENT': { text: 'PAID STORY', color: 'red' },
  'CURRENTLY READ': { text: 'SEDANG DIBACA', color: 'blue' },
  'NEXT CONTENT': { text: 'KONTEN SELANJUTNYA', color: 'gray60' },
  'PREV CONTENT': { text: 'KONTEN SEBELUMNYA', color: 'gray60' },
  'MOST COMMENTED': { text: 'BANYAK DIKOMENTARI', color: 'red' },
  PUBLISHED: { text: 'PERNAH DI-PUBLISH', color: 'cyan' },
  TRENDING: { text: 'TERPOPULER', color: 'red' },
  LATEST: { text: 'TERBARU', color: 'red' },
}

/** The text of a content label, or undefined for an unknown key. */
export const getLabelText = (key: string) => labels[key]?.text
export const labelColorMap = column(labels, 'color')
export const labelIcon = column(labels, 'icon')

const authorLabels: Record<string, { text: string; background: PaletteName; color: PaletteName }> =
  {
    'MEDIA PARTNER': {
      text: 'Media Partner',
      background: 'orangeLightest',
      color: 'orangeDarkest',
    },
    UGC: { text: 'Kiriman Pengguna', background: 'redLightest', color: 'redDarkest' },
    PROMOTED: { text: 'Ad', background: 'gray60', color: 'white' },
  }

/** The text of the badge before an author. */
export const getAuthorLabelText = (key = '') => authorLabels[key]?.text
export const authorLabelBackgroundColorMap = column(authorLabels, 'background')
export const authorLabelColorMap = column(authorLabels, 'color')

interface TextSizes {
  title: TextSize
  subTitle: TextSize
  footer: TextSize
  label: TextSize
}

export function getTextSize(variant?: string): TextSizes {
  if (variant === 'SMALL') {
    return { title: 'small', subTitle: 'micro', footer: 'xmicro', label: 'micro' }
  }
  const title = variant === 'HERO' ? 'large' : 'regular'
  return { title, subTitle: 'small', footer: 'micro', label: 'micro' }
}

export const heroMapRatio = {
  square: { width: 1, height: 1 },
  wide: { width: 16, height: 9 },
  portrait: { width: 5, height: 7 },
  landscape: { width: 4, height: 3 },
} as const

export type HeroRatio = keyof typeof heroMapRatio

function column<Row, Key extends keyof Row>(rows: Record<string, Row>, key: Key) {
  const values = Object.entries(rows).map(([name, row]) => [name, row[key]])
  return Object.fromEntries(values) as Record<string, Row[Key] | undefined>
}
