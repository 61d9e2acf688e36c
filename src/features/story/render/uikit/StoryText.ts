import { Text } from '@/uikit'
import { createStoryText } from './createStoryText'

export const StoryText = createStoryText(Text)
