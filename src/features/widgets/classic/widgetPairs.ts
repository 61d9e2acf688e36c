/** The rows that feeds keep free for the editors' widgets, counted from 0. */
export const homeWidgetPairs = { VideoWidget: 1, PollingSectionWidget: 20 } as const
export const channelWidgetPairs = { VideoWidget: 0, PollingSectionWidget: 5 } as const
