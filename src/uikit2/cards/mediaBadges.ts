import type { ColorShade } from '../primitives/colorShades'

/** All badges, in the order in which a card shows them. */
export const MediaBadgeConfigMap = {
  'current-read': { text: 'Sedang Dibaca', color: 'blue', type: 'basic' },
  ugc: { text: 'Konten Pengguna', color: 'red', type: 'basic' },
  'media-partner': { text: 'Konten Media Partner', color: 'orange', type: 'basic' },
  'adult-content': { text: '18+', color: 'red', type: 'basic' },
  'disturbing-image': { text: 'Disturbing Image', color: 'red', type: 'basic' },
} satisfies Record<string, { text: string; color: ColorShade; type: 'basic' }>

export type MediaBadge = keyof typeof MediaBadgeConfigMap

export type CoverBlock = 'no-block' | 'disturbing-image' | 'adult-content'

/** Whether and why a picture with these badges is blocked. */
export function getCoverBlock(badges: ReadonlySet<string> | undefined): CoverBlock {
  if (badges?.has('disturbing-image')) return 'disturbing-image'
  return badges?.has('adult-content') ? 'adult-content' : 'no-block'
}
