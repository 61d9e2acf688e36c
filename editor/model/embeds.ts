import { Editor, Node, Path, Transforms } from 'slate'
import { createBlock, getCurrentBlock } from '@/document/blocks/blockCommands'
import { ElementType } from '@/document/ElementType'
import { asNumber, asRecord, asText } from '@/document/engine/readValue'
import { requestEmbedMetaData } from '@/features/story/render/embeds/requestEmbedMetaData'
import { isLorvantaStory } from '@/shell/sharedUtils/ownSiteLinks'
import {
  matchFacebookURL,
  matchFacebookVideos,
  matchInstagramURL,
  matchTwitterURL,
  matchYoutubeURL,
} from '@/shell/sharedUtils/socialLinks'
import { toCard } from './blocks'
import { createLink } from './links'

const embedTypes = [
  [isLorvantaStory, ElementType.LORVANTA_POST],
  [matchYoutubeURL, ElementType.YOUTUBE],
  [matchInstagramURL, ElementType.INSTAGRAM],
  [matchTwitterURL, ElementType.TWITTER],
  [matchFacebookVideos, ElementType.FACEBOOK_VIDEO],
  [matchFacebookURL, ElementType.FACEBOOK],
] as const

interface Options {
  isEditable(): boolean
  onError(error: { code?: number; message?: string }): void
}

/** Inserts the URL as a link on the empty line, and replaces it by a card once the embed service has responded. */
export async function embedPastedURL(
  editor: Editor,
  url: string,
  { isEditable, onError }: Options,
) {
  const [, at] = getCurrentBlock(editor) ?? []
  if (!at) return
  Transforms.insertNodes(editor, createLink(url, url))
  Transforms.insertNodes(editor, createBlock(ElementType.PARAGRAPH), {
    at: Path.next(at),
    select: true,
  })
  const lineRef = Editor.pathRef(editor, at)
  const urlMetaData = await requestEmbedMetaData(url).catch((failure: unknown) => {
    const { code, message } = asRecord(failure) ?? {}
    onError({ code: asNumber(code), message: asText(message) })
  })
  const path = lineRef.unref()
  // The writer may have changed the line during the request.
  if (!urlMetaData || !isEditable() || path?.length !== 1) return
  if (Node.string(Node.get(editor, path)) !== url) return

  const type = embedTypes.find(([matches]) => matches(url))?.[1] ?? ElementType.EXTERNAL_URL
  Editor.withoutNormalizing(editor, () => {
    Transforms.removeNodes(editor, { at: path })
    Transforms.insertNodes(editor, toCard(createBlock(type, { url, urlMetaData })), { at: path })
  })
}
