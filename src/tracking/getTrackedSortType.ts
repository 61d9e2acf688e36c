import type { ChannelFeedSortType, ContentFeedSortType } from '@/core/data/schemaTypes'
import { SortTypes } from './constants'

/** The text that events send as `sort_type`. */
export function getTrackedSortType(order: ChannelFeedSortType | ContentFeedSortType) {
  if (order === 'RECOMMENDATION') return SortTypes.RECOMMENDED
  return order === 'PUBLISHED_AT_ASC' ? SortTypes.OLDEST : SortTypes.LATEST
}
