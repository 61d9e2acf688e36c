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
 * Rows of one type recycle each other. An embed would load its page anew and a form would lose its
 * answers, so each keeps its row.
 */
export const getItemTypeFlashList = ({ type }: Pick<StoryRow, 'type'>, index: number) =>
  embedTypes.includes(type) ? `${type}-${index}` : type
