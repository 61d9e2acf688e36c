/**
 * Splits a text into trimmed, non-blank lines and classes each by its opening marker, which stays
 * in `content`.
 */
export interface SummaryLine {
  content: string
  type: 'bullet-item' | 'numbered-item' | 'paragraph'
}

export function parseMarkdownLines(text: string): SummaryLine[] {
  return text
    .split(/\r?\n/)
    .map(line => line.trim())
    .filter(Boolean)
    .map(content => ({ content, type: lineType(content) }))
}

function lineType(line: string): SummaryLine['type'] {
  // The marker needs whitespace after it, so "- satu" is a bullet, but "-5" and "**satu**" are
  // paragraphs.
  if (/^[-*+]\s/.test(line)) return 'bullet-item'
  return /^\d+\.\s/.test(line) ? 'numbered-item' : 'paragraph'
}
