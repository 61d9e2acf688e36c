import type { SectionItem } from '@/shell/SectionItem'

/**
 * The keys of the rows, from the ids of their records. With the index as the key FlashList couldn't keep the visible
 * rows in place when others are inserted above.
 */
export function keyRows(items: readonly SectionItem[]) {
  const counts = new Map<string, number>()
  return items.map(({ type, value }) => {
    const { id, objectID } = Object(value) as { id?: string; objectID?: string }
    const name = `${type}:${id ?? objectID ?? ''}`
    const count = counts.get(name) ?? 0
    counts.set(name, count + 1)
    return `${name}:${count}`
  })
}
