import { Text } from '@/uikit2'
import { createStoryText } from '../uikit/createStoryText'

export const StoryText = createStoryText(Text)
