/** By the stored form of their text. */
const fields = new Map<string, () => void>()

/**
 * A comment that was refused until the login or the agreement to the terms stays in its field: the
 * reader may turn back from either.
 */
export const keepUntilSent = (document: string, clearField: () => void) =>
  fields.set(document, clearField)

/** To be called when a refused comment has been sent after all. */
export function clearFieldOf(document: string) {
  fields.get(document)?.()
  fields.delete(document)
}
