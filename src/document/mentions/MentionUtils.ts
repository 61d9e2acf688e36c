import LinkifyIt from 'linkify-it'
import { ElementType } from '../ElementType'
import { type EditingElement, type EditingNode, isEditingText } from '../editingNodes'
import { replaceInTexts } from '../replaceInTexts'

export interface MentionedUser {
  id: string
  name: string
  username: string
}

export const toMentionElement = ({ id, name, username }: MentionedUser): EditingElement => ({
  type: ElementType.COMMENT_MENTION,
  id,
  name,
  username,
  children: [{ text: name }],
})

export const MentionUtils = { getMentionedUserIDs, plainSlateValueToMention }

/** In document order. A user who is mentioned twice is listed twice. */
function getMentionedUserIDs(nodes: readonly EditingNode[]): string[] {
  return nodes.flatMap(node => {
    if (isEditingText(node)) return []
    const own = node.type === ElementType.COMMENT_MENTION ? [String(node.id)] : []
    return [...own, ...getMentionedUserIDs(node.children)]
  })
}

/** Turns "@username" into a mention if one of the users has that name. Mutates the given blocks. */
function plainSlateValueToMention(
  blocks: readonly EditingElement[],
  users: readonly MentionedUser[],
): EditingElement[] {
  return blocks.map(block => {
    // Only the block's direct texts are searched. Elements among its children stay as they are.
    block.children = replaceInTexts(block, text => findMentions(text, users))
    return block
  })
}

const matcher = new LinkifyIt().tlds([]).add('@', {
  validate(text, position) {
    if (text[position - 2] === '@') return 0
    return /^[\w-]+/.exec(text.slice(position))?.[0].length ?? 0
  },
})

const findMentions = (text: string, users: readonly MentionedUser[]) =>
  (matcher.match(text) ?? []).flatMap(({ schema, raw, index, lastIndex }) => {
    const user = schema === '@' && users.find(({ username }) => raw === `@${username}`)
    return user ? [{ start: index, end: lastIndex, element: toMentionElement(user) }] : []
  })
