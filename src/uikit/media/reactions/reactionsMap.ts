import type { UserReactionType } from '@/core/data/schemaTypes'

/** The emoji of every kind of reaction. */
export const reactionsMap: Readonly<Record<UserReactionType, string>> = {
  LIKE: '❤️',
  USEFUL: '💡',
  SHOCKED: '😮',
  SAD: '😢',
  ANGRY: '😡',
  AGREE: '👍',
  FUNNY: '😂',
  CURIOUS: '🤔',
  DISAGREE: '👎',
}
