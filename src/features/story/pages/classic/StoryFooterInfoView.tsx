import type { ReactNode } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { Text, useTheme } from '@/uikit'
import { StoryOrganisationInfoFooter } from '../StoryOrganisationInfoFooter'

/** Below a story's text: its publisher, its contributors, and the button to report it. */
export const StoryFooterInfoView = ({ story }: { story: LoadedStory }) => (
  <StoryOrganisationInfoFooter story={story} Text={LinkText} />
)

export const LinkText = ({ children }: { children: ReactNode }) => (
  <Text size="small" color={useTheme().common.component.link}>
    {children}
  </Text>
)
