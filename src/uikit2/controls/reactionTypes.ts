export interface ReactionEntry {
  emoji: string
  /** Readers who reacted so. */
  count: number
}

/** By reaction type, in the order in which the picker offers them. */
export type Reactions = Record<string, ReactionEntry | undefined>

export interface ReactionPick {
  type: string
  /** Before the pick. */
  count: number
}
