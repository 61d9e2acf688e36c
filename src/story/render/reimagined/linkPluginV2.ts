import { createLinkPlugin } from '../classic/linkPlugin'
import { LinkView } from './LinkView'

export const linkPluginV2 = createLinkPlugin(LinkView)
