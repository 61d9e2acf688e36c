import type { SectionItem } from '@/shell/SectionItem'

/** Names each row by what it shows, so that the list knows it again when others come before it. */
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
