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
 * FlashList recycles a row only for a row of the same type. A recycled embed would reload its page, and a form would
 * lose what the reader has typed, so the type of each embed contains its index.
 */
export const getItemTypeFlashList = ({ type }: Pick<StoryRow, 'type'>, index: number) =>
  embedTypes.includes(type) ? `${type}-${index}` : type
