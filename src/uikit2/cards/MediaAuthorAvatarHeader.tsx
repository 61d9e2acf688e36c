import { useRelativeTimeText } from '@/uikit/core/utils/useRelativeTimeText'
import { AvatarHeader } from '../controls/AvatarHeader'
import { formatDate } from '../utils/formatDate'
import type { MediaAuthor } from './mediaTypes'

export interface MediaAuthorAvatarHeaderProps {
  author: MediaAuthor
  date?: Date | string | null
}

export function MediaAuthorAvatarHeader({ author, date }: MediaAuthorAvatarHeaderProps) {
  const age = useRelativeTimeText(() => (date ? describeAge(date) : ''))
  return (
    <AvatarHeader
      size={author.description ? 'medium' : 'small'}
      avatar={{ imageUrl: author.imageUrl }}
      content={{
        title: author.name,
        titleInfo: age || undefined,
        description: author.description,
        iconName: author.isVerified ? 'check-fill' : undefined,
      }}
    />
  )
}

const describeAge = (date: Date | string) =>
  formatDate(date, 'd MMM yyyy', { withAfterwardsCopyIfLessThanOneDay: true })
