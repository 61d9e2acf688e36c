import { IframelyView } from './IframelyView'
import { withLinkTracking } from './withLinkTracking'

/** The embed of a link in a story. */
export const EmbedIframelyView = withLinkTracking(IframelyView)
