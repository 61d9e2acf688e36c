import { Button } from '../../controls/buttons/Button'
import { DottedRow } from '../../core/primitives/DottedRow'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { formatDate } from '../../core/utils/formatDate'
import { useRelativeTimeText } from '../../core/utils/useRelativeTimeText'
import type { CommentItemAction, CommentPartProps } from './commentItemTypes'

interface Props extends CommentPartProps {
  action: CommentItemAction
}

/** The date of a comment, and the buttons for its actions. */
export function CommentItemFooter({ data = null, config, action }: Props) {
  const isLoading = !data || config.has('PLACEHOLDER')
  const date = useRelativeTimeText(() => (isLoading ? 'Sedang memuat' : formatDate(data.createdAt)))
  const isLiked = config.has('LIKED')
  const isPinned = config.has('PINNED')
  const likes = (!isLoading && data.likeCount) || ''
  const actions = [
    {
      name: 'like',
      label: `${likes} Suka`.trim(),
      isActive: isLiked,
      onClick: () => action.onClickReaction(data, isLiked),
    },
    !config.has('DISABLE_REPLY') && {
      name: 'reply',
      label: 'Balas',
      onClick: () => action.onClickReply(data),
    },
    !config.has('DISABLE_REPORT') && {
      name: 'report',
      label: 'Laporkan',
      onClick: () => action.onClickReport(data),
    },
    !config.has('DELETED') &&
      !config.has('DISABLE_DELETE') && {
        name: 'delete',
        label: 'Hapus',
        onClick: () => action.onClickDelete?.(data),
      },
    !config.has('DISABLE_PIN') && {
      name: 'pin',
      label: isPinned ? 'Unpin' : 'Pin',
      onClick: () => action.onClickPin?.(data, isPinned),
    },
  ].filter(entry => entry !== false)

  return (
    <View qaTag="comment-action">
      <DottedRow dot={{ size: 'micro', colorScheme: 'secondary' }}>
        <Text size="small" colorScheme="secondary" placeholder={isLoading} qaTag="date">
          {date}
        </Text>
        {actions.map(({ name, label, onClick, isActive }) => (
          <Button
            key={name}
            variant="text"
            size="x-small"
            noPadding
            disabled={isLoading}
            onClick={onClick}
          >
            <Text
              size="small"
              fontWeight="medium"
              colorScheme="secondary"
              color={isActive ? 'cyan' : undefined}
            >
              {label}
            </Text>
          </Button>
        ))}
      </DottedRow>
    </View>
  )
}
