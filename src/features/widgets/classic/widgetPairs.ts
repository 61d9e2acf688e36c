/** The row indexes of the editors' widgets in the feeds of the home page and of a channel. */
export const homeWidgetPairs = { VideoWidget: 1, PollingSectionWidget: 20 } as const
export const channelWidgetPairs = { VideoWidget: 0, PollingSectionWidget: 5 } as const
