import type { Translate } from '@/shell/texts'

/** What a member of a publisher is called inside a sentence. */
export function mapPublisherMembershipStatus(level: string | null | undefined, t: Translate) {
  if (level === 'OWNER') return t('common:owner', 'pemilik').toLowerCase()
  if (level === 'WRITER') return t('common:writer', 'penulis').toLowerCase()
  return t('common:reader', 'pembaca').toLowerCase()
}
