import type { CurrentUser } from '@/core/data/types'
import { device } from '@/platform/device'
import { PageTypes } from '@/tracking/constants'

const NO_ROLE = '1001'

export const editorTrackingPart = (user: CurrentUser | null, draftID = '') => ({
  page: PageTypes.STORY_EDITOR,
  context: {
    story_editor_type: device.systemName,
    group_id: user?.role?.id ?? NO_ROLE,
    draft_story_id: draftID,
  },
})
