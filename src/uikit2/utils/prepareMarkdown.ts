import { parseMarkdown } from './parseMarkdown'

/**
 * Loads the parser and has it read its first text while nothing else is going on. Together with the first
 * card that needs it, that would hold up who scrolls there.
 */
export function prepareMarkdown() {
  requestIdleCallback(() => {
    const parse = parseMarkdown
    requestIdleCallback(() => parse('- **a**\n- b'))
  })
}
