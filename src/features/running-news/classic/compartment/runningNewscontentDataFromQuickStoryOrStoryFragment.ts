import type { QuickStory } from '@/core/data/types'
import type { CardStory } from '@/core/records/cardRecords'
import type { CardContentOptions } from '@/features/feed/cardContentOptions'
import { runningNewscontentDataFromQuickStoryFragment } from './runningNewscontentDataFromQuickStoryFragment'
import { runningNewscontentDataFromStoryFragment } from './runningNewscontentDataFromStoryFragment'

/** For timelines that contain both types. */
export const runningNewscontentDataFromQuickStoryOrStoryFragment = (
  item: QuickStory | CardStory,
  options: CardContentOptions = {},
) =>
  item.__typename === 'QuickStory'
    ? runningNewscontentDataFromQuickStoryFragment(item, options)
    : runningNewscontentDataFromStoryFragment(item, options)
