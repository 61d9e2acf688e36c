import type { ComponentProps } from 'react'
import type { Icon } from '@/uikit2'

export type ShareKey =
  'INSTAGRAM' | 'FACEBOOK' | 'TWITTER' | 'WHATSAPP' | 'COPY-TO-CLIPBOARD' | 'MORE' | 'OTHERS'

export interface ShareItem {
  key: ShareKey
  title: string
  icon: ComponentProps<typeof Icon>['name']
  qaTag: string
}

const items: Record<ShareKey, Omit<ShareItem, 'key'>> = {
  INSTAGRAM: { title: 'Stories', icon: 'instagram', qaTag: 'instagram-stories' },
  WHATSAPP: { title: 'WhatsApp', icon: 'whatsapp', qaTag: 'whatsapp' },
  FACEBOOK: { title: 'Facebook', icon: 'facebook', qaTag: 'facebook' },
  TWITTER: { title: 'Twitter', icon: 'x', qaTag: 'twitter' },
  'COPY-TO-CLIPBOARD': { title: 'Salin', icon: 'copy', qaTag: 'copy-link' },
  MORE: { title: 'Lainnya', icon: 'send', qaTag: 'lainnya' },
  OTHERS: { title: 'Lainnya', icon: 'more-vertical', qaTag: 'lainnya' },
}

/** The ways to share in the default interface, in the order of `config`. */
export const getShareItems = (config: ReadonlySet<ShareKey>): ShareItem[] =>
  [...config].map(key => ({ key, ...items[key] }))
