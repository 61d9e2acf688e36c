export interface ReactionEntry {
  emoji: string
  /** The number of readers with this reaction. */
  count: number
}

/** By reaction type, in the picker's order. */
export type Reactions = Record<string, ReactionEntry | undefined>

export interface ReactionPick {
  type: string
  /** The number of readers who had this reaction before the pick. */
  count: number
}
