/** On web pages this element keeps the text editor's cursor in place. In the app nothing is rendered. */
export function InlineChromiumSpan() {
  return null
}
