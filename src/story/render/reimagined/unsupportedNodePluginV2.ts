import { Text } from '@/uikit2'
import { createUnsupportedNodePlugin } from '../classic/unsupportedNodePlugin'

export const unsupportedNodePluginV2 = createUnsupportedNodePlugin(Text)
