import type { Polling } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { PollingView } from '@/features/widgets/polls/PollingView'
import { View } from '@/uikit'
import type { StoryRow } from '../StoryRow'

/** The polls of a story. */
export const getAddOnRows = ({ storyAddOns }: LoadedStory): StoryRow[] =>
  (storyAddOns ?? []).flatMap(({ object }) =>
    object?.__typename === 'Polling'
      ? [{ type: 'polling', node: <PollingRow polling={object} /> }]
      : [],
  )

const PollingRow = ({ polling }: { polling: Polling }) => (
  <View marginY={4}>
    <PollingView polling={polling} enableTitle />
  </View>
)
