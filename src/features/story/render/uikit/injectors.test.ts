import type { StoredDocument, StoredNode } from '@/document/engine/types'
import {
  injectAutoEmbed,
  injectAutoEmbedCTACard,
  injectBreakingNewsBanner,
  injectWhatsappBanner,
} from './injectors'

/** A heading and a picture, then paragraphs whose text is their number. */
const story = (paragraphs: number): StoredDocument => ({
  document: {
    nodes: [
      { type: 'heading-large' },
      { type: 'figure' },
      ...Array.from({ length: paragraphs }, (_, index) => ({
        type: 'paragraph',
        text: String(index + 1),
      })),
    ],
  },
})

/** The number of the paragraph before the block, or null without the block. */
function getParagraphBefore(type: string, { document }: StoredDocument) {
  const nodes = document?.nodes ?? []
  const index = nodes.findIndex(node => node.type === type)
  return index < 0 ? null : Number(nodes[index - 1]?.text ?? 0)
}

test.each([
  // The number of paragraphs, then the paragraph before each block: the invitation, the embedded story, and the
  // breaking-news banner in a text without and with an embedded story.
  [0, null, null, null, null],
  [1, 0, null, null, null],
  [2, 0, 1, null, null],
  [3, 0, 1, null, null],
  [4, 0, 2, 2, 3],
  [5, 0, 2, 2, 4],
  [10, 0, 5, 5, 8],
])(
  'with %i paragraphs every block is inserted at its position',
  (count, invitation, embed, news, newsWithEmbed) => {
    const document = story(count)
    const positions = [
      getParagraphBefore('banner_promotion', injectWhatsappBanner(document)),
      getParagraphBefore('auto_embed_story', injectAutoEmbed(document)),
      getParagraphBefore('banner_breaking_news', injectBreakingNewsBanner(false)(document)),
      getParagraphBefore('banner_breaking_news', injectBreakingNewsBanner(true)(document)),
    ]
    expect(positions).toEqual([invitation, embed, news, newsWithEmbed])
    expect(document).toEqual(story(count))
  },
)

test('the offer is the last node, also in a document without a list of nodes', () => {
  const card = {
    object: 'block',
    type: 'cta_card',
    data: { id: '7', variant: 'default' },
    nodes: [],
  }
  const inject = injectAutoEmbedCTACard('7')
  expect(inject(story(1)).document?.nodes?.at(-1)).toEqual(card)
  expect(inject({}).document?.nodes).toEqual([card])
  expect(inject({ document: { nodes: 'x' as never } }).document?.nodes).toEqual([card])
})

test.each([
  ['no document', {}],
  ['no list of nodes', { document: { nodes: 5 as never } }],
])('a stored text with %s is returned unchanged', (_name, value) => {
  expect(injectAutoEmbed(value)).toBe(value)
})

test('entries that aren’t nodes don’t count as paragraphs', () => {
  const nodes = [null, { type: 'paragraph' }, 3, { type: 'paragraph' }] as unknown as StoredNode[]
  const types = injectAutoEmbed({ document: { nodes } }).document?.nodes?.map(node => node?.type)
  expect(types).toEqual([undefined, 'paragraph', 'auto_embed_story', undefined, 'paragraph'])
})
