import { createLinkPlugin } from '../uikit/linkPlugin'
import { LinkView } from './LinkView'

export const linkPluginV2 = createLinkPlugin(LinkView)
