import { Text } from '@/uikit2'
import { createStoryText } from '../classic/createStoryText'

export const StoryText = createStoryText(Text)
