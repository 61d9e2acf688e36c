import type { SectionItem } from '@/shell/SectionItem'

/** A row without its position, which `SectionList` adds. */
type SectionRow<Item> =
  Item extends SectionItem<infer Type, infer Value>
    ? { type: Type; value: Value; objectPosition?: number }
    : never

/** Collects the rows of a screen, and numbers their sections from 1 for tracking events. */
export class SectionList<Item extends SectionItem> {
  readonly items: Item[] = []
  private cardPosition = 1

  /** Adds a section. All of its rows have the same `cardPosition`. A section without rows is counted, too. */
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

  /** Adds a row that isn't counted, and so has no position. */
  addUncounted({ type, value }: SectionRow<Item>) {
    this.items.push({ type, value, position: null } as Item)
  }
}
