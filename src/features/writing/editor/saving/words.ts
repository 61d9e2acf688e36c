// Compares the words that the server has of a draft with those that were sent to it.
import type { Draft } from '@/core/data/types'
import type { DraftUpdate } from '../rules/draftInputs'

/** Tells versions of a text apart, at a length that many of them can be kept. */
const fingerprintOf = (...texts: (string | null | undefined)[]) => {
  const text = texts.map(part => part ?? '').join('\n')
  let sum = 0
  for (let index = 0; index < text.length; index += 1) {
    sum = (Math.imul(sum, 31) + text.charCodeAt(index)) | 0
  }
  return `${text.length}:${sum}`
}

export const wordsStoredIn = (draft: Pick<Draft, 'document' | 'leadText'>) =>
  fingerprintOf(draft.document?.document, draft.leadText)
export const wordsSentIn = (input: Pick<DraftUpdate, 'content' | 'leadText'>) =>
  fingerprintOf(input.content, input.leadText)

/** Whether the stored draft has every text and every picture of the input. */
export function hasAllOf({ document, leadText }: Draft, input: DraftUpdate) {
  const stored = partsOf(document?.document).join('')
  return (
    (leadText ?? '').includes(input.leadText ?? '') &&
    partsOf(input.content).every(part => stored.includes(part))
  )
}

function partsOf(content?: string | null) {
  const parts: string[] = []
  JSON.parse(content || '{}', (key, value) => {
    if (key === 'text') parts.push(value)
    if (key === 'data') parts.push(JSON.stringify(value).slice(1, -1))
    return value
  })
  return parts
}
