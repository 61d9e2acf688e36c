import type { StoredNode } from '@/document/engine/types'
import { type CoverMedia, removeRepeatedCover } from './removeRepeatedCover'

const figure = (image: object | null): StoredNode => ({
  type: 'figure',
  nodes: [{ type: 'image', data: { image } }],
})
const title = { type: 'heading-large' }
const lead = { id: 'm1', externalURL: 'https://cdn.test/a.jpg' }
const image: CoverMedia = { type: 'IMAGE', media: lead }
const video: CoverMedia = { type: 'VIDEO', media: lead, videoId: 'v1' }
const gallery: CoverMedia = { type: 'GALLERY', media: { id: 'g1' } }

test.each<[string, StoredNode[], CoverMedia | undefined, object | null, boolean]>([
  ['the same picture by id', [title, figure({ id: 'm1' })], image, lead, true],
  ['the same picture by address', [title, figure(lead)], image, { ...lead, id: '' }, true],
  ['another picture', [title, figure({ id: 'm2' })], image, lead, false],
  ['pictures that share only absent fields', [title, figure({ id: null })], image, {}, false],
  ['a figure without a picture', [title, figure(null)], image, lead, false],
  ['the same picture further down', [title, title, figure(lead)], image, lead, false],
  ['the same picture before the title', [figure(lead), title], image, lead, false],
  ['a picture under a gallery', [title, figure(lead)], gallery, lead, false],
  ['a picture without a cover', [title, figure(lead)], undefined, lead, false],
  ['the same video', [title, { type: 'internal_video', data: { id: 'v1' } }], video, lead, true],
  ['another video', [title, { type: 'internal_video', data: { id: 'v2' } }], video, lead, false],
  [
    'the same gallery',
    [title, { type: 'gallery', data: { galleryID: 'g1' } }],
    gallery,
    lead,
    true,
  ],
  ['a gallery without an id', [title, { type: 'gallery' }], { type: 'GALLERY' }, lead, false],
])('%s', (_name, nodes, cover, leadMedia, isRemoved) => {
  const stored = { document: { nodes } }
  const remaining = removeRepeatedCover(stored, cover, leadMedia as typeof lead).document?.nodes
  expect(remaining).toEqual(isRemoved ? [title] : nodes)
  expect(stored.document.nodes).toHaveLength(nodes.length)
})
