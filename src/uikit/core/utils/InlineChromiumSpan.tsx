/** Keeps the cursor of a web page's text editor in place; the app's editors don't need it. */
export function InlineChromiumSpan() {
  return null
}
