import type { ComponentProps } from 'react'
import { InvariantView } from '@/shell/InvariantView'
import { View } from '@/uikit'

export const BLOCKED_NOTICE = {
  type: 'not-found-page',
  title: 'Konten Tidak Dapat Diakses',
  description:
    'Konten tidak dapat dilihat karena kamu memblokir pengguna ini. Silakan buka blokir terlebih dahulu untuk dapat melihat kontennya.',
} as const

/** Rendered in place of the stories of a user whom the reader has blocked. */
export const BlockedView = ({ padding }: Pick<ComponentProps<typeof View>, 'padding'>) => (
  <View flexAlignItems="center" flexJustifyContent="center" padding={padding}>
    <InvariantView {...BLOCKED_NOTICE} />
  </View>
)
