import type { SectionItem } from '@/shell/SectionItem'

/** A row whose place is still to be given. */
type SectionRow<Item> =
  Item extends SectionItem<infer Type, infer Value>
    ? { type: Type; value: Value; objectPosition?: number }
    : never

/** Collects the rows of a screen and numbers its sections from 1. */
export class SectionList<Item extends SectionItem> {
  readonly items: Item[] = []
  private cardPosition = 1

  /** One section: its rows share a number. Without rows the number is used up all the same. */
  add(...rows: SectionRow<Item>[]) {
    for (const { type, value, objectPosition } of rows) {
      const position = {
        cardPosition: this.cardPosition,
        ...(objectPosition !== undefined && { objectPosition }),
      }
      this.items.push({ type, value, position } as Item)
    }
    this.cardPosition++
  }

  /** A row outside the count. */
  addUncounted({ type, value }: SectionRow<Item>) {
    this.items.push({ type, value, position: null } as Item)
  }
}
