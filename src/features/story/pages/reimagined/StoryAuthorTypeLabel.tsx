import { Badge } from '@/uikit2'
import type { AuthorLabel } from '../useComposeStoryViewContext'

/** Labels a story that was written by a reader or a media partner instead of the newsroom. */
export function StoryAuthorTypeLabel({ authorLabel }: { authorLabel?: AuthorLabel }) {
  if (!authorLabel) return null
  const { text, color } = labels[authorLabel]
  return (
    <Badge type="light" size="regular" color={color}>
      {text}
    </Badge>
  )
}

const labels = {
  'MEDIA PARTNER': { text: 'Konten Media Partner', color: 'orange' },
  UGC: { text: 'Konten Pengguna', color: 'red' },
} as const
