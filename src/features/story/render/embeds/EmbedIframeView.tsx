import { IframeView } from './IframeView'
import { withLinkTracking } from './withLinkTracking'

export const EmbedIframeView = withLinkTracking(IframeView)
