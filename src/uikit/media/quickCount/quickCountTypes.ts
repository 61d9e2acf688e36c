export interface QuickCountCandidate {
  name: string
  /** Percent of the votes. */
  percentage: number
  /** A colour value. */
  color: string
  image: { src: string; alt: string }
}

export interface QuickCountResult {
  /** Who counted. */
  source: string
  info: {
    /** Percent of the data that is in. */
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

/** Turning a page tells which result shows now. */
export interface QuickCountActionEvent {
  action: WidgetQuickCountAction
  data?: QuickCountResult
  index?: number
}
