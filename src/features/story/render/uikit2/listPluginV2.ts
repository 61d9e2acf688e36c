import { createListPlugin } from '../uikit/listPlugin'
import { StoryText } from './StoryText'

export const listPluginV2 = createListPlugin({ Text: StoryText, indent: 12 })
