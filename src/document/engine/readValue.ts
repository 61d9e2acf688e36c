/**
 * What a document's fields hold was written outside this app: each of these gives the value only
 * when it has the right form.
 */
export const asText = (value: unknown) => (typeof value === 'string' ? value : undefined)

/** Ids are stored as texts and as numbers. */
export const asId = (value: unknown) =>
  typeof value === 'number' ? String(value) : asText(value) || undefined

export const asNumber = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined

export const asRecord = (value: unknown): Readonly<Record<string, unknown>> | undefined =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? (value as Record<string, unknown>)
    : undefined

export const asList = (value: unknown): readonly unknown[] | undefined =>
  Array.isArray(value) ? value : undefined

/** The records of a list, without whatever else it holds. */
export const asRecords = (value: unknown) =>
  (asList(value) ?? []).map(asRecord).filter(record => record !== undefined)
