import type { ComponentProps } from 'react'
import { getOwnerSlug } from '@/core/records/cardRecords'
import { ShareButton as ShareRow } from '@/features/sharing/reimagined/ShareButton'
import { settings } from '@/settings'
import { useTheme } from '@/uikit2'
import { type InteractiveObject, useInteractiveObject } from './InteractiveObject'

type ShareRowProps = ComponentProps<typeof ShareRow>
type Props = Pick<ShareRowProps, 'config' | 'size' | 'style'>

/** One icon for each app or way to share. */
export function ShareButton({ config, size = 'small', style }: Props) {
  const { text } = useTheme().common.component
  const shareProps = getShareProps(useInteractiveObject())
  return (
    <ShareRow
      {...shareProps}
      config={config ?? shareProps.config}
      size={size}
      style={style}
      appearance={{ textColor: text }}
    />
  )
}

type ShareProps = Pick<
  ShareRowProps,
  'title' | 'slug' | 'shareSlug' | 'message' | 'image' | 'type' | 'config'
>

function getShareProps({ type, data }: InteractiveObject): ShareProps {
  switch (type) {
    case 'STORY':
      return {
        title: data.title ?? '',
        slug: data.slug,
        shareSlug: `${getOwnerSlug(data)}/${data.slug}`,
        image: data.leadMedia?.[0]?.externalURL ?? '',
        type: 'STORY',
        config: new Set(['WHATSAPP', 'INSTAGRAM', 'MORE']),
      }
    case 'QUICK_STORY':
      return {
        title: data.title ?? '',
        slug: data.slug,
        shareSlug: `quickpost/${data.slug}`,
        message: `Ikuti kronologi lengkap berita ini di ${settings.OWN_WEB_HOST}`,
        image: '',
        config: new Set(['WHATSAPP', 'COPY-TO-CLIPBOARD', 'MORE']),
      }
    case 'VIDEO_STORY':
      return {
        title: data.title ?? '',
        slug: data.id,
        shareSlug: `video/${data.id}`,
        image: '',
        config: new Set(),
      }
    default:
      return { title: '', slug: '', shareSlug: '', image: '', config: new Set() }
  }
}
