import type { StoryRow } from '../StoryRow'

const embedTypes = [
  'external_url',
  'twitter',
  'youtube',
  'instagram',
  'iframe',
  'facebook',
  'facebook_video',
  'internal_video',
  'lorvanta_form',
]

/**
 * Rows of the same type recycle each other. A recycled embed would reload its page, and a form would lose what the
 * reader has typed, so each of them gets a type of its own.
 */
export const getItemTypeFlashList = ({ type }: Pick<StoryRow, 'type'>, index: number) =>
  embedTypes.includes(type) ? `${type}-${index}` : type
