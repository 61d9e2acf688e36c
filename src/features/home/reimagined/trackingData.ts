/** Where a section stands on its screen. Sections and their entries are counted from 1. */
export interface SectionTrackingData {
  cardPosition: number
  /** The number of the section's first entry, when others stand before it. */
  startObjectPosition?: number
}

/** Where one card stands: what an event sent from inside it would say. */
export interface CardTrackingData {
  card?: string
  context: { card_position?: number; object_position?: number } & Record<string, unknown>
}
