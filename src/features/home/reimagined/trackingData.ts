/** The position of a section on its screen. Sections and their entries are counted from 1. */
export interface SectionTrackingData {
  cardPosition: number
  /** The number of the first entry in this list, if the section has other entries above the list. */
  startObjectPosition?: number
}

/** The position of a card, added to all tracking events that are sent from inside the card. */
export interface CardTrackingData {
  card?: string
  context: { card_position?: number; object_position?: number } & Record<string, unknown>
}
