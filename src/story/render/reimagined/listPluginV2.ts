import { createListPlugin } from '../classic/listPlugin'
import { StoryText } from './StoryText'

export const listPluginV2 = createListPlugin({ Text: StoryText, indent: 12 })
