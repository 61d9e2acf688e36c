// Documents are written outside this app, so their fields can have any type. The functions in this file return a value
// only if it has the expected type.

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

/** The records of a list, without its other values. */
export const asRecords = (value: unknown) =>
  (asList(value) ?? []).map(asRecord).filter(record => record !== undefined)
