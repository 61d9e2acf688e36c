import { convertSlate58To44 } from '@/document/convertSlate58To44'
import { MentionUtils, toMentionElement } from '@/document/mentions/MentionUtils'
import { replaceInTexts } from '@/document/replaceInTexts'
import { PlainSerializerPlugin } from '@/document/serialiser/PlainSerializerPlugin'
import { TrimValuePlugin } from '@/document/serialiser/TrimValuePlugin'
import { URLDecoratorPlugin } from '@/document/serialiser/URLDecoratorPlugin'
import type { MentionText } from './mentionText'

/** The comment's document in JSON, and the ids of all mentioned users. */
export function toCommentDocument(content: MentionText): [string, string[]] {
  const blocksWithLinks = URLDecoratorPlugin.normalizeURLToNode(toParagraphs(content), {
    notFuzzyLink: true,
  })
  // A user who was chosen once can also be mentioned again by typing "@username".
  const users = content.mentions.map(({ user }) => user)
  const blocks = MentionUtils.plainSlateValueToMention(blocksWithLinks, users)
  const document = convertSlate58To44(TrimValuePlugin.trimValue(blocks, true))
  return [JSON.stringify(document), MentionUtils.getMentionedUserIDs(blocks)]
}

function toParagraphs({ text, mentions }: MentionText) {
  let lineStart = 0
  return PlainSerializerPlugin.deserialize(text).map(paragraph => {
    const offset = lineStart
    const children = replaceInTexts(paragraph, line => {
      lineStart += line.length + 1
      return mentions
        .filter(({ start, end }) => start >= offset && end <= offset + line.length)
        .map(({ start, end, user }) => ({
          start: start - offset,
          end: end - offset,
          element: toMentionElement(user),
        }))
    })
    return { ...paragraph, children }
  })
}
