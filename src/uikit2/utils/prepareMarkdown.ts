import { parseMarkdown } from './parseMarkdown'

/** Milliseconds in which the page that has just been shown can settle. */
const DELAY = 1000

/**
 * Loads the parser, then has it read its first text. Together with the first card that needs it, that
 * would hold up who scrolls there. Gives back a function that calls it off.
 */
export function prepareMarkdown() {
  let timer = setTimeout(() => {
    const parse = parseMarkdown
    timer = setTimeout(() => parse('- **a**\n- b'))
  }, DELAY)
  return () => clearTimeout(timer)
}
