export interface QuickCountCandidate {
  name: string
  /** Percent of the votes. */
  percentage: number
  /** A colour such as "#FFFFFF". */
  color: string
  image: { src: string; alt: string }
}

export interface QuickCountResult {
  /** The organisation that has counted. */
  source: string
  info: {
    /** Percent of the data that has arrived so far. */
    completedPercentage: number
    updatedAt: string
  }
  statistics: QuickCountCandidate[]
}

export enum WidgetQuickCountAction {
  NEXT,
  PREV,
  EXPAND,
  SHRINK,
  CLICK_BANNER,
}

/**
 * After `NEXT` and `PREV`, `data` and `index` are those of the result that is shown now. Other actions don't have them.
 */
export interface QuickCountActionEvent {
  action: WidgetQuickCountAction
  data?: QuickCountResult
  index?: number
}
