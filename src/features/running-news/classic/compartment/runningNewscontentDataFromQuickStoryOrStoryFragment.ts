import type { QuickStory } from '@/core/data/types'
import type { CardStory } from '@/core/records/cardRecords'
import type { CardContentOptions } from '@/features/feed/cardContentOptions'
import { runningNewscontentDataFromQuickStoryFragment } from './runningNewscontentDataFromQuickStoryFragment'
import { runningNewscontentDataFromStoryFragment } from './runningNewscontentDataFromStoryFragment'

/** For timelines that hold both kinds. */
export const runningNewscontentDataFromQuickStoryOrStoryFragment = (
  item: QuickStory | CardStory,
  options: CardContentOptions = {},
) =>
  item.__typename === 'QuickStory'
    ? runningNewscontentDataFromQuickStoryFragment(item, options)
    : runningNewscontentDataFromStoryFragment(item, options)
