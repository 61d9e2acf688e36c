import { getCommentsPath } from '@/core/records/cardRecords'
import { BaseButton, Icon, useTheme } from '@/uikit2'
import type { InteractionButtonProps } from './EmojiButton'
import { InteractionCount } from './InteractionCount'
import { type InteractiveObject, useInteractiveObject } from './InteractiveObject'

/** Leads to the comments of a story; other kinds have no page for theirs. */
export function CommentButton({ size = 'small', style, iconOnly = false }: InteractionButtonProps) {
  const object = useInteractiveObject()
  const count = countComments(object)
  const to = getTarget(object)
  return (
    <BaseButton
      to={to}
      disabled={!to}
      accessibilityLabel="Komentar"
      style={[{ flexDirection: 'row', alignItems: 'center', gap: 4 }, style]}
    >
      <Icon name="message-circle" size={size} tintColor={useTheme().common.component.text} />
      {!iconOnly && count >= 10 && <InteractionCount count={count} noun="komentar" />}
    </BaseButton>
  )
}

function countComments({ type, data }: InteractiveObject) {
  if (type === 'COMMENT') return data.recentChildren?.cursorInfo?.count ?? 0
  return data.statistic?.commentCount ?? 0
}

function getTarget({ type, data }: InteractiveObject) {
  if (type !== 'STORY' && type !== 'QUICK_STORY') return undefined
  return getCommentsPath(data)
}
