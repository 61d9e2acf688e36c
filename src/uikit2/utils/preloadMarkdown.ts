import { parseMarkdown } from './parseMarkdown'

/** The time in milliseconds before the preloading starts. Until then the page that has just opened can render. */
const DELAY = 1000

/**
 * Loads the parser, and then parses a first text, in advance. Otherwise both would drop frames when the first card that
 * needs them scrolls into view. Returns a function that cancels this.
 */
export function preloadMarkdown() {
  let timer = setTimeout(() => {
    // Loads the parser: with Metro's `inlineRequires` a module runs when one of its exports is first read.
    const parse = parseMarkdown
    timer = setTimeout(() => parse('- **a**\n- b'))
  }, DELAY)
  return () => clearTimeout(timer)
}
