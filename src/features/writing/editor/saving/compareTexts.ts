// Compares the text of a draft on the server with the texts that were sent to it.
import type { Draft } from '@/core/data/types'
import type { DraftUpdate } from '../rules/draftInputs'

/** Returns a short hash, by which versions of a text can be compared without storing them. */
const fingerprintOf = (...texts: (string | null | undefined)[]) => {
  const text = texts.map(part => part ?? '').join('\n')
  let sum = 0
  for (let index = 0; index < text.length; index += 1) {
    sum = (sum * 31 + text.charCodeAt(index)) | 0
  }
  return `${text.length}:${sum}`
}

export type StoredText = Pick<Draft, 'document' | 'leadText'>

export const fingerprintOfDraft = (draft: StoredText) =>
  fingerprintOf(draft.document?.document, draft.leadText)
export const fingerprintOfInput = (input: Pick<DraftUpdate, 'content' | 'leadText'>) =>
  fingerprintOf(input.content, input.leadText)

/**
 * Like `fingerprintOfDraft`, but also with the settings that a writer can change. By these an older save of the same
 * text differs from a newer one.
 */
export const fingerprintOfVersion = (draft: Draft) =>
  fingerprintOf(
    fingerprintOfDraft(draft),
    draft.channel?.id,
    draft.topics?.map(({ id }) => id).join(),
    `${Boolean(draft.attributes?.isAgeRestrictedContent)}`,
  )
export const fingerprintOfSave = (input: DraftUpdate) =>
  fingerprintOf(
    fingerprintOfInput(input),
    input.channelID,
    input.topicIDs?.join(),
    `${Boolean(input.attributes?.isAgeRestrictedContent)}`,
  )

/**
 * In characters. A shorter text, such as a name or a line in a list of ingredients, often occurs inside another one by
 * chance.
 */
const MIN_UNIQUE_LENGTH = 20

/**
 * Whether the draft has the input's summary and all its sentences, pictures, links and embeds. Those that are also in
 * `before`, an earlier version of the draft, may be missing: somebody has seen them and removed them on purpose.
 */
export function containsText(
  draft: StoredText,
  input: Pick<DraftUpdate, 'content' | 'leadText'>,
  before?: StoredText,
) {
  return (
    containsParts(
      splitText(input.leadText),
      [draft, before].map(each => splitText(each?.leadText)),
    ) &&
    containsParts(
      splitDocument(input.content),
      [draft, before].map(each => splitDocument(each?.document?.document)),
    )
  )
}

/** Whether one of the versions has each part at least as often as `parts` has it. */
const containsParts = (parts: string[], versions: string[][]) =>
  parts.every(part => {
    const isFoundIn = (other: string) =>
      other === part || (part.length >= MIN_UNIQUE_LENGTH && other.includes(part))
    const count = parts.filter(isFoundIn).length
    return versions.some(version => version.filter(isFoundIn).length >= count)
  })

/** Splits at punctuation marks, so that a sentence is also found after somebody has continued it. */
const splitText = (text?: string | null) =>
  (text ?? '')
    .split(/\n|[.,:;!?]+(?=\s|$)/)
    .map(part => part.trim())
    .filter(Boolean)

/** Returns the sentences of a stored text, and the data of its pictures, links and embeds. */
function splitDocument(content?: string | null) {
  const data: string[] = []
  let text = ''
  JSON.parse(content || '{}', (key, value) => {
    if (key === 'text') text += value
    if (key === 'data') data.push(JSON.stringify(value))
    if (value?.object === 'block') text += '\n'
    return value
  })
  return [...splitText(text), ...data.filter(each => each !== '{}')]
}
