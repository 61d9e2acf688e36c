/** The events that `SummaryDetailCompartment` passes to `action`. */
export const SummaryEvent = {
  CLICK_INFO: 'CLICK_INFO',
  CLICK_VIDEO: 'CLICK_VIDEO',
  CLICK_AUDIO: 'CLICK_AUDIO',
  CLICK_LIKE: 'CLICK_LIKE',
  CLICK_DISLIKE: 'CLICK_DISLIKE',
} as const

export type SummaryEvent = (typeof SummaryEvent)[keyof typeof SummaryEvent]
