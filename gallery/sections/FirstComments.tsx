import { useState } from 'react'
import type { StoredDocument } from '@/document/engine/types'
import { settings } from '@/settings'
import {
  CommentEditor,
  CommentItem,
  CommentNewsItem,
  CommentNotifItem,
  Icon,
  Separator,
  Space,
  Text,
  View,
} from '@/uikit'
import { picture } from '../secondPictures'

const users = [
  { id: '1', username: 'sari', name: 'Sari Wulandari', info: { isVerified: true } },
  { id: '2', username: 'bagus', name: 'Bagus Pratama' },
  { id: '3', username: 'budi', name: 'Budi', avatar: picture('potret-budi') },
  { id: '4', username: 'citra', name: 'Citra Lestari' },
  { id: '5', username: 'dewi', name: 'Dewi Anggraini' },
]

const text = (written: string) => ({ object: 'text', leaves: [{ text: written, marks: [] }] })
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

const comment = {
  id: '1',
  author: { username: 'sari', name: 'Sari Wulandari', avatar: '', info: { verified: true } },
  content: JSON.stringify(document),
  createdAt: new Date(Date.now() - 7_200_000).toISOString(),
  likeCount: 1234,
  pinData: { by: '' },
}
const action = { onClickReaction() {}, onClickReply() {}, onClickReport() {} }

const find = async (keyword: string) => {
  // The shorter the keyword, the later its answer.
  await new Promise(resolve => setTimeout(resolve, 600 - keyword.length * 150))
  return users.filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase()))
}

export default function FirstComments() {
  const [sent, setSent] = useState<string>()
  const [isLoading, setIsLoading] = useState(false)
  return (
    <Space direction="vertical" size={12}>
      <View style={{ marginHorizontal: -16 }}>
        <CommentEditor
          value="Halo @[Budi](budi#3) "
          qaTag={{ commentEditor: 'input-comment', commentSendButton: 'btn-send-comment' }}
          userFetcher={find}
          submitLoading={isLoading}
          buttonGroupComponent={
            <View marginLeft={16}>
              <Icon name="share" tintColor="primary" />
            </View>
          }
          onCommentSubmit={(written, clear, ids) => {
            setSent(`${ids.join(', ')} ${written}`)
            setIsLoading(true)
            setTimeout(() => {
              setIsLoading(false)
              clear()
            }, 800)
          }}
        />
        <CommentEditor enableOverlay onTouchOverlay={() => setSent('Halaman komentar dibuka')} />
        <CommentEditor
          hideFormInput
          buttonGroupComponent={<Icon name="share" tintColor="primary" />}
        />
        <CommentItem data={comment} config={new Set(['PINNED', 'LIKED'])} action={action}>
          <CommentItem
            isChildren
            data={{ ...comment, pinData: null, likeCount: 0 }}
            config={new Set(['HIGHLIGHTED', 'DISABLE_PIN'])}
            action={action}
          />
        </CommentItem>
        <CommentItem data={comment} config={new Set(['BLOCKED', 'DELETED'])} action={action} />
        <CommentItem config={new Set(['PLACEHOLDER'])} action={action} />
      </View>
      {sent && (
        <Text size="small" qaTag="sent">
          {sent}
        </Text>
      )}
      <Separator />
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
      <Text>
        Budi membalas: “
        <CommentNotifItem value={document} charLimit={60} />”
      </Text>
    </Space>
  )
}
