import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { loadDocument } from '@/document/engine/loadDocument'
import type { RenderPlugin, StoredNode } from '@/document/engine/types'
import { settings } from '@/settings'
import { CommentItem } from './CommentItem'
import { CommentNotifItem } from './CommentNotifItem'
import { CommentRenderer } from './CommentRenderer'
import type { CommentItemData } from './commentItemTypes'
import { excerptComment } from './excerptComment'
import { isInternalLinkCommentPattern } from './isInternalLinkCommentPattern'

const own = settings.OWN_WEB_HOST
const text = (written: string): StoredNode => ({ object: 'text', leaves: [{ text: written }] })
const paragraph = (...nodes: StoredNode[]): StoredNode => ({
  object: 'block',
  type: 'paragraph',
  nodes,
})
const mention = (name: string, object = 'block', username = 'budi'): StoredNode => ({
  object,
  type: 'comment-mention',
  data: { id: '1', name, username },
  nodes: [text(name)],
})
const link = (url: string): StoredNode => ({
  object: 'block',
  type: 'comment-url',
  data: { url },
  nodes: [text(url)],
})
const stored = (...nodes: StoredNode[]) => ({ document: { nodes } })

test.each([
  [`https://${own}/sari/banjir`, true],
  [own, true],
  [`HTTPS://m.${own}/`, true],
  [`https://${settings.SHORT_LINK_HOST}/a1`, true],
  [`https://a.m.${own}/`, false],
  [`https://${own}.jahat.test/`, false],
  [`https://${own}?a=1`, false],
  [`https://jahat.test/${own}`, false],
  [`javascript://${own}/%0aalert(1)`, false],
])('%s is an internal link: %s', (url, isOwn) => {
  expect(isInternalLinkCommentPattern(url)).toBe(isOwn)
})

describe('the text of a comment', () => {
  test('only internal links can be pressed, also inside an element that a plugin renders', () => {
    const actionHandler = jest.fn()
    const frame: RenderPlugin = {
      renderNode: ({ node }, _editor, next) =>
        node.type === 'comment-url' ? <Text testID="frame">{next()}</Text> : next(),
    }
    const address = `https://${own}/a`
    const value = stored(paragraph(text('baca '), link(address), link('https://lain.test')))
    render(
      <CommentRenderer
        value={JSON.stringify(value)}
        actionHandler={actionHandler}
        commentRendererPlugin={[frame]}
      />,
    )
    expect(screen.getAllByTestId('frame')).toHaveLength(2)
    fireEvent.press(screen.getByText('https://lain.test'))
    expect(actionHandler).not.toHaveBeenCalled()
    fireEvent.press(screen.getByText(address))
    expect(actionHandler).toHaveBeenCalledWith('CLICK_URL', new Map([['URL', address]]))
  })

  test('a mention without a user name is left out', () => {
    render(
      <CommentRenderer value={stored(paragraph(text('hai '), mention('Budi', 'inline', '')))} />,
    )
    expect(screen.queryByText(/Budi/)).toBeNull()
  })

  test.each([
    ['', true],
    ['{oops', true],
    ['7', true],
    [null, false],
    [undefined, false],
  ])('the content %j is shown as a deleted comment: %s', (value, isNotice) => {
    render(<CommentRenderer value={value} />)
    expect(screen.queryByText('Komentar dihapus') !== null).toBe(isNotice)
  })
})

describe('a comment item', () => {
  const data: CommentItemData = {
    id: '1',
    author: { username: 'sari', name: 'Sari' },
    content: JSON.stringify(stored(paragraph(text('isi komentar')))),
    createdAt: '2020-01-02T03:04:05Z',
    likeCount: 1234,
  }
  const action = {
    onClickReaction: jest.fn(),
    onClickReply: jest.fn(),
    onClickReport: jest.fn(),
    onClickPin: jest.fn(),
  }
  const renderItem = (flags: string[], more: Partial<CommentItemData> | null = {}) =>
    render(
      <CommentItem data={more && { ...data, ...more }} config={new Set(flags)} action={action} />,
    )

  test.each([
    [['PLACEHOLDER', 'BLOCKED'], 'Sedang memuat'],
    [['BLOCKED', 'REPORTED', 'DELETED'], /memblokir pengguna ini/],
    [['REPORTED', 'DELETED'], 'Komentar sudah dilaporkan'],
    [['DELETED'], 'Komentar dihapus'],
    [[], 'isi komentar'],
  ])('with %j shows %s alone', (flags, body) => {
    renderItem(flags)
    const bodies = [/memuat/, /memblokir/, /dilaporkan/, 'Komentar dihapus', 'isi komentar']
    const find = (text: string | RegExp) =>
      screen.queryAllByText(text, { includeHiddenElements: true })
    expect(find(body)).not.toHaveLength(0)
    expect(bodies.filter(other => find(other).length > 0)).toHaveLength(1)
  })

  test('passes the comment and its current state to the callbacks', () => {
    renderItem(['LIKED', 'PINNED', 'DELETED', 'DISABLE_REPORT'], { pinData: { by: '' } })
    expect(screen.getByText('PINNED BY ADMIN')).toBeTruthy()
    expect(screen.queryByText('Hapus')).toBeNull()
    expect(screen.queryByText('Laporkan')).toBeNull()
    fireEvent.press(screen.getByText('1234 Suka'))
    expect(action.onClickReaction).toHaveBeenCalledWith(expect.objectContaining(data), true)
    fireEvent.press(screen.getByText('Unpin'))
    expect(action.onClickPin).toHaveBeenCalledWith(expect.objectContaining(data), true)
  })

  test('has no enabled actions without a comment', () => {
    renderItem(['PLACEHOLDER'], null)
    fireEvent.press(screen.getByText('Balas', { includeHiddenElements: true }))
    expect(action.onClickReply).not.toHaveBeenCalled()
  })
})

test.each([
  ['a text that fills the limit', [paragraph(text('a'.repeat(90)))], `${'a'.repeat(90)}...`],
  ['a text that is shorter than the limit', [paragraph(text('a'.repeat(89)))], 'a'.repeat(89)],
  ['a long text', [paragraph(text('a'.repeat(100)))], `${'a'.repeat(91)}...`],
  ['paragraphs', [paragraph(text('satu')), paragraph(text('dua'))], 'satu dua'],
  ['stored mentions', [paragraph(mention('Budi'), mention('Ayu', 'inline'))], 'BudiAyu'],
  [
    'a long name',
    [paragraph(text('a'.repeat(88)), mention('Budi'), text('!'))],
    `${'a'.repeat(88)}Bu...`,
  ],
  ['an address', [paragraph(text('di '), link('https://a.test'))], 'di https://a.test'],
  ['an emoji at the cut', [paragraph(text(`${'a'.repeat(90)}😀`))], `${'a'.repeat(90)}...`],
])('the excerpt of %s', (_name, nodes, excerpt) => {
  const pieces = excerptComment(loadDocument(stored(...nodes)), 0)
  expect(pieces.map(piece => piece.text).join('')).toBe(excerpt)
})

test('an unreadable comment is shown as a deleted one', () => {
  render(<CommentNotifItem value="{oops" />)
  expect(screen.getByText('Komentar dihapus')).toBeTruthy()
})
