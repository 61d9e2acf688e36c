/** The rows of the feeds that are reserved for the editors' widgets, from 0. */
export const homeWidgetPairs = { VideoWidget: 1, PollingSectionWidget: 20 } as const
export const channelWidgetPairs = { VideoWidget: 0, PollingSectionWidget: 5 } as const
