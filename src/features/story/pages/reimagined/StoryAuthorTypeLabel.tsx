import { Badge } from '@/uikit2'
import type { AuthorLabel } from '../useComposeStoryViewContext'

/** For stories that the newsroom didn't write. */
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
