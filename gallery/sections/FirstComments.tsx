/*
 * Shows the comment editor and the views of a written comment. A single `document` is the source
 * of the text: it goes into `comment` as JSON for the items and the news item, and as an object to
 * the notification. The editor looks up mentions with `find`, and its submit handler imitates a
 * slow request with a timer. `sent` is shared by the first two samples and printed below the first
 * editor.
 */
import { useState } from 'react'
import type { StoredDocument } from '@/document/engine/types'
import { settings } from '@/settings'
import {
  CommentEditor,
  CommentItem,
  CommentItemContent,
  CommentItemFooter,
  CommentNewsItem,
  CommentNotifItem,
  CommentRenderer,
  Icon,
  Text,
  View,
} from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * Only Sari has `info` and only Budi has an avatar, so the suggestions differ. Budi's id 3 is also
 * the one in the mentions.
 */
const users = [
  { id: '1', username: 'sari', name: 'Sari Wulandari', info: { isVerified: true } },
  { id: '2', username: 'bagus', name: 'Bagus Pratama' },
  { id: '3', username: 'budi', name: 'Budi', avatar: picture('potret-budi') },
  { id: '4', username: 'citra', name: 'Citra Lestari' },
  { id: '5', username: 'dewi', name: 'Dewi Anggraini' },
]

/**
 * Wraps a string in a text node with one leaf and no marks.
 */
const text = (written: string) => ({ object: 'text', leaves: [{ text: written, marks: [] }] })
/**
 * Mentions and links are blocks among the text nodes of a paragraph. One link leads to the site's
 * own host and one elsewhere, and an empty paragraph separates the two with text, so that each of
 * these cases is rendered.
 */
const document: StoredDocument = {
  document: {
    nodes: [
      {
        object: 'block',
        type: 'paragraph',
        nodes: [
          text('Setuju dengan '),
          {
            object: 'block',
            type: 'comment-mention',
            data: { id: '3', name: 'Budi', username: 'budi' },
            nodes: [text('Budi')],
          },
          text(
            ', asal pelaksanaannya diawasi bersama-sama. Kalau tidak, ya begitu lagi. Lengkapnya di ',
          ),
          {
            object: 'block',
            type: 'comment-url',
            data: { url: `https://www.${settings.OWN_WEB_HOST}/sari/banjir` },
            nodes: [text(`https://www.${settings.OWN_WEB_HOST}/sari/banjir`)],
          },
          text(' atau di '),
          {
            object: 'block',
            type: 'comment-url',
            data: { url: 'https://lain.example/a' },
            nodes: [text('https://lain.example/a')],
          },
          text('.'),
        ],
      },
      { object: 'block', type: 'paragraph', nodes: [text('')] },
      { object: 'block', type: 'paragraph', nodes: [text('Salam dari Kupang.')] },
    ],
  },
}

/**
 * The time is 7,200,000 ms, or two hours, before the module was loaded. `content` has to be a
 * string here, unlike the `value` of `CommentNotifItem`. The reply copies this object but sets
 * `pinData` to null and the likes to 0.
 */
const comment = {
  id: '1',
  author: { username: 'sari', name: 'Sari Wulandari', avatar: '', info: { verified: true } },
  content: JSON.stringify(document),
  createdAt: new Date(Date.now() - 7_200_000).toISOString(),
  likeCount: 1234,
  pinData: { by: '' },
}
const share = (
  <View marginLeft={16}>
    <Icon name="share" tintColor="primary" />
  </View>
)
/**
 * The handlers do nothing, so pressing these actions leaves the samples unchanged.
 */
const action = { onClickReaction() {}, onClickReply() {}, onClickReport() {} }

/**
 * Each character saves 150 ms: "b" waits 450 ms and "bu" 300, so the answer to "b" can come after
 * that to "bu". From four characters on the delay is zero or less, which a timer treats as no
 * delay.
 */
const find = async (keyword: string) => {
  // Shorter keywords take longer, so that stale results arrive last.
  await new Promise(resolve => setTimeout(resolve, 600 - keyword.length * 150))
  // Matches anywhere in the name, not in the username, and ignores case: "an" finds Sari Wulandari
  // and Dewi Anggraini. An empty keyword finds everybody.
  return users.filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase()))
}

export default function FirstComments() {
  const [sent, setSent] = useState('Belum ada yang dikirim')
  const [isLoading, setIsLoading] = useState(false)
  return (
    <>
      <Sample name="CommentEditor: type @ to mention somebody" isWide>
        <CommentEditor
          value="Halo @[Budi](budi#3) "
          qaTag={{ commentEditor: 'input-comment', commentSendButton: 'btn-send-comment' }}
          userFetcher={find}
          submitLoading={isLoading}
          buttonGroupComponent={share}
          onCommentSubmit={(written, clear, ids) => {
            // The mentioned ids come first, then the text, so both arguments of the callback can
            // be checked on the page.
            setSent(`${ids.join(', ')} ${written}`)
            setIsLoading(true)
            // The editor is cleared only after the 800 ms, together with the end of loading, so
            // the text stays in place while it is being "sent".
            setTimeout(() => {
              setIsLoading(false)
              clear()
            }, 800)
          }}
        />
        <View marginX={16}>
          <Text size="small">{sent}</Text>
        </View>
      </Sample>
      <Sample name="CommentEditor: opens a page of its own; only buttons" isWide>
        <CommentEditor enableOverlay onTouchOverlay={() => setSent('Halaman komentar dibuka')} />
        <CommentEditor hideFormInput buttonGroupComponent={share} />
      </Sample>
      <Sample name="CommentItem: pinned and liked, with a highlighted reply" isWide>
        <CommentItem data={comment} config={new Set(['PINNED', 'LIKED'])} action={action}>
          <CommentItem
            isChildren
            data={{ ...comment, pinData: null, likeCount: 0 }}
            config={new Set(['HIGHLIGHTED', 'DISABLE_PIN'])}
            action={action}
          />
        </CommentItem>
      </Sample>
      <Sample name="CommentItem: blocked, reported, deleted, while loading" isWide>
        {['BLOCKED', 'REPORTED', 'DELETED', 'PLACEHOLDER'].map(flag => (
          <CommentItem key={flag} data={comment} config={new Set([flag])} action={action} />
        ))}
      </Sample>
      <Sample name="CommentItemContent and CommentItemFooter by themselves">
        <CommentItemContent data={comment} config={new Set()} />
        <CommentItemFooter data={comment} config={new Set(['DISABLE_DELETE'])} action={action} />
      </Sample>
      <Sample name="CommentRenderer: a text that can't be read">
        <CommentRenderer value="{" />
      </Sample>
      <Sample name="CommentNewsItem, also while loading">
        <CommentNewsItem
          author={comment.author}
          story={{
            path: '/sari/banjir',
            title: 'Banjir Surut, Warga Mulai Pulang ke Rumah',
            image: picture('sawah-a'),
          }}
          content={comment.content}
        />
        <CommentNewsItem author={comment.author} placeholder />
      </Sample>
      <Sample name="CommentNotifItem: the start of a comment">
        <Text>
          Budi membalas: “
          <CommentNotifItem value={document} charLimit={60} />”
        </Text>
      </Sample>
    </>
  )
}
