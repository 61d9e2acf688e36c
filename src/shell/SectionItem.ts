/** The `value` of a row whose data hasn't loaded yet. */
export const PLACEHOLDER = 'placeholder'

/** The position of a row in tracking events. */
export interface SectionPosition {
  /** The number of the row's section, from 1. */
  cardPosition: number
  /** The number of the row within its section, from 1, if the section has several rows. */
  objectPosition?: number
}

/** A row of a feed. `type` selects its component, and the list recycles rows of the same type. */
export interface SectionItem<Type extends string = string, Value = unknown> {
  type: Type
  value: Value
  /** Null for a row that has no position in tracking events, such as a separator. */
  position: SectionPosition | null
}
