import type { ReactNode } from 'react'

export type TextTransform = 'none' | 'capitalize' | 'uppercase' | 'lowercase'

/** Changes the case of the content if it is one plain text. Without content the result is an empty text. */
export function transformText(content: ReactNode, to: TextTransform | undefined): ReactNode {
  if (typeof content !== 'string') return content ?? ''
  if (to === 'uppercase') return content.toUpperCase()
  if (to === 'lowercase') return content.toLowerCase()
  if (to === 'capitalize') return content.charAt(0).toUpperCase() + content.slice(1)
  return content
}
