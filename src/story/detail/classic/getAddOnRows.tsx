import { StoryPollingView } from '@/features/home/cards/StoryPollingView'
import { View } from '@/uikit'
import type { LoadedStory } from '../useStoryHandler'
import type { StoryRow } from './StoryRow'

/** The polls of a story. */
export const getAddOnRows = ({ storyAddOns }: LoadedStory): StoryRow[] =>
  (storyAddOns ?? []).flatMap(({ object }) =>
    object?.__typename === 'Polling'
      ? [{ type: 'polling', node: <PollingRow polling={object} /> }]
      : [],
  )

const PollingRow = (props: Parameters<typeof StoryPollingView>[0]) => (
  <View marginY={4}>
    <StoryPollingView {...props} />
  </View>
)
