import { View } from '@/uikit'
import type { StoryRow } from '../StoryRow'

/** Adds horizontal padding to a row, except to the sections below the story and to the types in `wideTypes`. */
export function StoryRowView({ row: { type, node, footerTrackInfo } }: { row: StoryRow }) {
  const isWide = footerTrackInfo || wideTypes.includes(type)
  return isWide ? node : <View paddingX={20}>{node}</View>
}

/** The components of these blocks set their side margins themselves. */
const wideTypes = ['figure', 'photoseries', 'gallery', 'table-of-content', 'banner_breaking_news']
