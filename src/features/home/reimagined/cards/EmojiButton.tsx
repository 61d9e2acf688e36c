import { type ComponentProps, use } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { UserReactionType } from '@/core/data/schemaTypes'
import { ReactionContext } from '@/features/comments/ReactionContext'
import { useEmojiReactionHandler } from '@/features/comments/reimagined/useEmojiReactionHandler'
import { TouchMargin } from '@/uikit'
import { Icon, ReactionButton, useTheme } from '@/uikit2'
import { InteractionCount } from './InteractionCount'
import { useInteractiveObject } from './InteractiveObject'

export interface InteractionButtonProps {
  size?: ComponentProps<typeof Icon>['size']
  style?: StyleProp<ViewStyle>
  /** Hides the number of reactions or comments beside the icon. */
  iconOnly?: boolean
}

export function EmojiButton({ size = 'small', style, iconOnly = false }: InteractionButtonProps) {
  const object = useInteractiveObject()
  const { userReaction, reactions, total, toggleReaction } = useEmojiReactionHandler({
    objectID: object.data.id,
    objectType: object.type,
  })
  const insets = useSafeAreaInsets()
  const { text } = useTheme().common.component
  return (
    <ReactionButton
      reaction={userReaction}
      reactions={reactions}
      offset={10 - insets.top}
      // Called if there are no reactions to choose from, because their types haven't loaded.
      refetchReactions={use(ReactionContext).refetchTypes}
      onReact={({ type }) => toggleReaction(type as UserReactionType)}
      style={[{ gap: 4 }, style]}
    >
      <ReactionButton.Icon
        size={size === 'small' ? 'small' : 'regular'}
        placeholder={<Icon name="add-emoji" size={size} tintColor={text} />}
      />
      {!iconOnly && total >= 10 && <InteractionCount count={total} noun="reaksi" />}
      <TouchMargin x={7} y={12} />
    </ReactionButton>
  )
}
