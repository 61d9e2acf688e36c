import { asRecord } from '@/document/engine/readValue'

/** A picture in a story's document. Documents of different ages have different fields. */
export interface StoryImage {
  id?: string | null
  _key?: string | null
  public_id?: string | null
  externalURL?: string | null
  url?: string | null
  width?: number | null
  height?: number | null
  dimensions?: { width?: number | null; height?: number | null } | null
  title?: string | null
  description?: string | null
}

/** Returns the stored record itself, or a copy without the fields that have a wrong type. */
export function toStoryImage(stored: unknown): StoryImage | undefined {
  const record = asRecord(stored)
  if (!record) return undefined
  const isValid = ([name, value]: [string, unknown]) =>
    value == null || !Object.hasOwn(fieldTypes, name) || typeof value === fieldTypes[name]
  const fields = Object.entries(record)
  return fields.every(isValid) ? record : Object.fromEntries(fields.filter(isValid))
}

const fieldTypes: Record<string, string> = {
  id: 'string',
  _key: 'string',
  public_id: 'string',
  externalURL: 'string',
  url: 'string',
  width: 'number',
  height: 'number',
  dimensions: 'object',
  title: 'string',
  description: 'string',
}

const identities = ['id', '_key', 'public_id', 'externalURL'] as const

/** The index of the last picture in `images` that has an identifying field in common with `image`, or else 0. */
export function findImageIndex(images: readonly StoryImage[] | undefined, image: StoryImage) {
  const isSame = (other: StoryImage) =>
    identities.some(name => image[name] && image[name] === other[name])
  return Math.max(images?.findLastIndex(isSame) ?? 0, 0)
}
