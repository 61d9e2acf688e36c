/** Stands in for the data of a row that is still on its way. */
export const PLACEHOLDER = 'placeholder'

/** Where a row stands for tracking. */
export interface SectionPosition {
  /** The number of the row's section. Sections count from 1, all rows of one section share it. */
  cardPosition: number
  /** The number of an entry in a section that is spread over several rows. */
  objectPosition?: number
}

/** One row of a feed. Its type decides how it is drawn, and rows of one type recycle each other. */
export interface SectionItem<Type extends string = string, Value = unknown> {
  type: Type
  value: Value
  /** Null for a row that takes part in no count. */
  position: SectionPosition | null
}
