import type { LoadedStory } from '@/core/records/useStoryHandler'
import { BlockedView } from '@/features/profile/BlockedView'
import { AgeRestrictionView } from './AgeRestrictionView'
import { DeletedStoryView } from './DeletedStoryView'
import type { StoryRow } from './StoryRow'
import type { StoryView } from './useComposeStoryViewContext'

/** The row that replaces the text if the story was deleted or this reader may not see it. Otherwise undefined. */
export function getWithheldRow(story: LoadedStory, view: StoryView): StoryRow | undefined {
  if (view.isAuthorBlocked) {
    return { type: 'deleted', node: <BlockedView padding={[60, 0, 0, 0]} /> }
  }
  if (view.isDeletedStory) return { type: 'deleted', node: <DeletedStoryView story={story} /> }
  if (!view.isRestricted) return undefined
  return {
    type: 'restricted',
    node: (
      <AgeRestrictionView
        restrictionType={view.restrictionType}
        handleAllowConfirmation={view.onConfirmRestriction}
      />
    ),
  }
}
