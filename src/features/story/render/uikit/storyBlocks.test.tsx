import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { StoredNode } from '@/document/engine/types'
import type { CachedImageProps } from '@/platform/images'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { slateBlockToArray } from './slateBlockToArray'

const mockPictures: CachedImageProps[] = []
jest.mock('@/platform/images', () => ({
  CachedImage(props: CachedImageProps) {
    mockPictures.push(props)
    return props.children
  },
}))

const text = (words: string, ...marks: string[]): StoredNode => ({
  object: 'text',
  leaves: [{ text: words, marks: marks.map(type => ({ type })) }],
})

function renderBlocks(...nodes: StoredNode[]) {
  const sent: TrackingPart[] = []
  const rows = slateBlockToArray({ document: { nodes } }, { storyId: 's1' })
  render(
    <TrackingRoot send={event => sent.push(event)}>{rows.map(({ node }) => node)}</TrackingRoot>,
  )
  return sent
}

test('a link has the style of the text around it, and its click event has all its words', () => {
  const link = {
    object: 'inline',
    type: 'link',
    data: { url: 'https://a.test/?x=1' },
    nodes: [text('di '), text('sini', 'bold')],
  }
  const sent = renderBlocks({ type: 'heading-medium', nodes: [text('Baca '), link] })
  const words = screen.getByText('di sini')
  expect(words).toHaveStyle({ fontSize: 20, fontWeight: '700' })
  fireEvent.press(words)
  expect(sent).toEqual([
    {
      name: 'click_hyperlink',
      card: 'body_content',
      context: { hyperlink_url: 'https://a.test/?x=1', hyprelink_name: 'di sini' },
    },
  ])
})

test('a picture that failed to load can be requested again', () => {
  const image = { id: 'm1', externalURL: 'https://cdn.test/image/upload/v1/a.jpg' }
  renderBlocks({ type: 'figure', nodes: [{ object: 'block', type: 'image', data: { image } }] })
  const picture = () => mockPictures.findLast(({ uri }) => uri?.includes('a.jpg'))
  act(() => picture()?.onError?.(new Error('away')))
  fireEvent.press(screen.getByText('Tap untuk memuat ulang'))
  expect(screen.queryByText('Gagal memuat image')).toBeNull()
  act(() => picture()?.onError?.(new Error('away')))
  expect(screen.getByText('Gagal memuat image')).toBeTruthy()
})
