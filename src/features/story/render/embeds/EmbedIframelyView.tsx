import { IframelyView } from './IframelyView'
import { withLinkTracking } from './withLinkTracking'

/** `IframelyView` with a tracking event for the tap that opens the embed's page. */
export const EmbedIframelyView = withLinkTracking(IframelyView)
