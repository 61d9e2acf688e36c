import { View } from '@/uikit'
import type { StoryRow } from '../StoryRow'

/** Gives a row its distance from the sides. */
export function StoryRowView({ row: { type, node, footerTrackInfo } }: { row: StoryRow }) {
  const isWide = footerTrackInfo || wideTypes.includes(type)
  return isWide ? node : <View paddingX={20}>{node}</View>
}

/** Pictures and banners decide for themselves how wide they are. */
const wideTypes = ['figure', 'photoseries', 'gallery', 'table-of-content', 'banner_breaking_news']
