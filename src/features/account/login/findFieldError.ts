/** Says what is wrong with a text; nothing when it is right. */
export type FieldRule = (text: string) => string

/** What the first rule that the text breaks says; empty when it keeps them all. */
export function findFieldError(text = '', rules: FieldRule[] = []) {
  for (const rule of rules) {
    const error = rule(text)
    if (error) return error
  }
  return ''
}
