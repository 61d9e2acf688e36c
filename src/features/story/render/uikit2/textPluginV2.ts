import { createTextPlugin } from '../uikit/textPlugin'
import { StoryText } from './StoryText'

export const textPluginV2 = createTextPlugin({ Text: StoryText, largestSize: 'display-medium' })
