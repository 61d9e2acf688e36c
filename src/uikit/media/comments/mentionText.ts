import type { MentionedUser } from '@/document/mentions/MentionUtils'

/** A comment that is being written: the text of the field, and the mentions in it. */
export interface MentionText {
  text: string
  /** Sorted by their positions in `text`. */
  mentions: readonly TextMention[]
  /** The position of the caret, or the end of the selected text. */
  caret: number
}

interface TextMention {
  start: number
  end: number
  user: MentionedUser
}

const markup = /@\[(.+?)\]\((.+?)\)/g

/** Parses "@[name](username#id)" as a mention, which is shown as "@name". */
export function readMentionMarkup(value: string): MentionText {
  const mentions: TextMention[] = []
  let text = ''
  let end = 0
  for (const match of value.matchAll(markup)) {
    const [whole, name, mentionID] = match
    const [username, id = ''] = mentionID.split('#')
    text += value.slice(end, match.index)
    mentions.push({
      start: text.length,
      end: text.length + name.length + 1,
      user: { id, name, username },
    })
    text += `@${name}`
    end = match.index + whole.length
  }
  text += value.slice(end)
  return { text, mentions, caret: text.length }
}

/**
 * Applies the field's new text after something was typed, pasted or deleted. A mention that was changed becomes
 * ordinary text, all others move along with their text.
 */
export const changeText = (current: MentionText, text: string): MentionText =>
  moveMentions(current, text, findChange(current, text))

/**
 * The text between "@" and the caret, or undefined while no mention is being typed. One space may follow: keywords are
 * often completed by the keyboard, which adds it.
 */
export function getMentionKeyword({ text, mentions, caret }: MentionText): string | undefined {
  const lastMentionEnd = mentions.findLast(mention => mention.start < caret)?.end ?? 0
  return /(?:^|[^\p{L}\p{N}_@])@([^\s@]*) ?$/u.exec(text.slice(lastMentionEnd, caret))?.[1]
}

/** Replaces the typed "@" and keyword with a mention and a space. */
export function insertMention(current: MentionText, user: MentionedUser): MentionText {
  const isTyped = getMentionKeyword(current) !== undefined
  const start = isTyped ? current.text.lastIndexOf('@', current.caret - 1) : current.caret
  const end = current.text[current.caret] === ' ' ? current.caret + 1 : current.caret
  const shown = `@${user.name}`
  const text = `${current.text.slice(0, start)}${shown} ${current.text.slice(end)}`
  const change = { start, removed: end - start, inserted: shown.length + 1 }
  const { mentions, caret } = moveMentions(current, text, change)
  const mention = { start, end: start + shown.length, user }
  return { text, mentions: [...mentions, mention].sort((a, b) => a.start - b.start), caret }
}

/**
 * Removes the mention of the previous addressee from the start of the text, and inserts one of the new addressee there.
 */
export function replaceAddressee(
  current: MentionText,
  before: MentionedUser | undefined,
  addressee: MentionedUser | undefined,
): MentionText {
  const [first] = current.mentions
  const hasAddressee = first?.start === 0 && [before?.id, addressee?.id].includes(first.user.id)
  const removed = hasAddressee ? skipAddressee(current) : 0
  const withoutAddressee = moveMentions(current, current.text.slice(removed), {
    start: 0,
    removed,
    inserted: 0,
  })
  const { text, mentions } = addressee
    ? insertMention({ ...withoutAddressee, caret: 0 }, addressee)
    : withoutAddressee
  return { text, mentions, caret: text.length }
}

/**
 * Removes a sent comment from the start of the text, and keeps what has been typed after it. If the reader has started or
 * closed a reply since, the text begins with another mention than the sent one.
 */
export function removeSentText(current: MentionText, sent: MentionText): MentionText {
  const isUnchanged = current.text.startsWith(sent.text)
  const start = isUnchanged ? 0 : skipAddressee(current)
  const sentText = isUnchanged ? sent.text : sent.text.slice(skipAddressee(sent))
  if (!sentText || !current.text.startsWith(sentText, start)) return current
  const rest = current.text.slice(start + sentText.length).trimStart()
  const removed = current.text.length - start - rest.length
  const text = current.text.slice(0, start) + rest
  const { mentions } = moveMentions(current, text, { start, removed, inserted: 0 })
  return { text, mentions, caret: Math.max(current.caret - removed, start) }
}

/** The position after the mention with which a reply starts, and after its space. */
function skipAddressee({ text, mentions: [first] }: MentionText) {
  if (first?.start !== 0) return 0
  return first.end + (text[first.end] === ' ' ? 1 : 0)
}

interface Change {
  start: number
  removed: number
  inserted: number
}

function moveMentions(current: MentionText, text: string, change: Change): MentionText {
  const { start, removed, inserted } = change
  const shift = inserted - removed
  const mentions = current.mentions
    .filter(mention => !touches(mention, start, removed))
    .map(mention =>
      mention.start < start
        ? mention
        : { ...mention, start: mention.start + shift, end: mention.end + shift },
    )
  return { text, mentions, caret: start + inserted }
}

/**
 * Finds the part of the text that has changed. There can be several solutions: if "aa" becomes "a", either letter may
 * have been deleted. `caret` shows which one, but `caret` may be outdated. So if the change at `caret` would affect
 * a mention, a solution that affects no mention is preferred.
 */
function findChange({ text: old, mentions, caret }: MentionText, text: string): Change {
  const shorter = Math.min(old.length, text.length)
  const head = countEqual(shorter, index => old[index] === text[index])
  const tail = countEqual(shorter, index => old.at(-1 - index) === text.at(-1 - index))
  if (head + tail < shorter) {
    const kept = head + tail
    return { start: head, removed: old.length - kept, inserted: text.length - kept }
  }
  const removed = old.length - shorter
  const first = shorter - tail
  const atCaret = Math.min(Math.max(caret - removed, first), head)
  const start = [atCaret, head, first].find(
    position => !mentions.some(mention => touches(mention, position, removed)),
  )
  return { start: start ?? atCaret, removed, inserted: text.length - shorter }
}

const touches = (mention: TextMention, start: number, removed: number) =>
  mention.start < start + removed && start < mention.end

function countEqual(limit: number, isEqual: (index: number) => boolean) {
  let count = 0
  while (count < limit && isEqual(count)) count++
  return count
}
