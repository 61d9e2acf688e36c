import { Text } from '@/uikit2'
import { createUnsupportedNodePlugin } from '../uikit/unsupportedNodePlugin'

export const unsupportedNodePluginV2 = createUnsupportedNodePlugin(Text)
