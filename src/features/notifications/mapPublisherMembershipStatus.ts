import { PublisherUserLevel } from '@/core/data/schemaTypes'
import type { Translate } from '@/shell/texts'

/** The name of a member's role, as it is written inside a sentence. */
export function mapPublisherMembershipStatus(level: string | null | undefined, t: Translate) {
  if (level === PublisherUserLevel.OWNER) return t('common:owner', 'pemilik').toLowerCase()
  if (level === PublisherUserLevel.WRITER) return t('common:writer', 'penulis').toLowerCase()
  return t('common:reader', 'pembaca').toLowerCase()
}
