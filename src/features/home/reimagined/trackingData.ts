/** The position of a section on its screen. Sections and their entries are counted from 1. */
export interface SectionTrackingData {
  cardPosition: number
  /** The number of the section's first entry, if there are others before it. */
  startObjectPosition?: number
}

/** The position of a card, as tracking events from inside the card have it. */
export interface CardTrackingData {
  card?: string
  context: { card_position?: number; object_position?: number } & Record<string, unknown>
}
