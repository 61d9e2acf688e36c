import type { LoadedStory } from '@/core/records/useStoryHandler'
import { loadDocument } from '@/document/engine/loadDocument'
import type { StoredNode } from '@/document/engine/types'
import { settings } from '@/settings'
import { mockClient } from '@/testing/mockClient'
import { type RowTracker, rowImpressions } from './rowImpressions'

const ownSite = `https://www.${settings.OWN_WEB_HOST}`
const story = { id: 's1', slug: 'banjir' } as LoadedStory

/** Returns `makeVisible`, which reports a row as seen, and `sent`, the events that were sent for the seen rows. */
function renderRows(responses = {}) {
  const { client } = mockClient(responses)
  const sent: [name: string, context: Record<string, unknown>][] = []
  const keys = new Set<string>()
  const tracker: RowTracker = {
    story,
    client,
    embeddedStory: new Map(),
    track: (name, context) => sent.push([name, context]),
    isNew: key => !keys.has(key) && Boolean(keys.add(key)),
  }
  const makeVisible = async (stored: StoredNode, index = 0, data?: object) => {
    const [node] = loadDocument({ document: { nodes: [stored] } }).document.nodes
    const type = stored.type ?? ''
    rowImpressions[type]?.({ row: { type, data: data as never }, index, node }, tracker)
    await new Promise(resolve => setTimeout(resolve))
  }
  return { makeVisible, sent, tracker }
}

const block = (type: string, data: object = {}, nodes: StoredNode[] = []): StoredNode => ({
  object: 'block',
  type,
  data: data as Record<string, unknown>,
  nodes,
})

test('a paragraph and its links send their events when they are first seen', async () => {
  const { makeVisible, sent } = renderRows()
  const text = (words: string) => ({ object: 'text', leaves: [{ text: words }] })
  const link = (data: object, words: string) => ({
    ...block('link', data, [text(words)]),
    object: 'inline',
  })
  const paragraph = block('paragraph', {}, [
    text('Baca '),
    link({ href: 'https://a.test' }, 'di sini'),
    link({ href: 'https://b.test' }, ''),
  ])
  const data = { index: 0, readPercentage: 0.4, totalParagraphs: 5 }
  await makeVisible(paragraph, 2, data)
  await makeVisible(paragraph, 2, data)
  expect(sent).toEqual([
    ['scroll_view_paragraph', { num_para: 5, para_position: 1, read_percentage: 0.4 }],
    ['scroll_view_hyperlink', { hyperlink_url: 'https://a.test', hyprelink_name: 'di sini' }],
  ])
})

const link = (url: string, more = {}) => block('external_url', { url, ...more })
const linkEvent = (url: string, name: string) => [
  'scroll_view_url',
  { card_name: 'embed_link', url_link: url, url_name: name },
]

test.each([
  [
    'a page without a title',
    link('https://a.test/x'),
    linkEvent('https://a.test/x', 'title-not-found'),
  ],
  [
    'a page with one',
    link('https://a.test/x', { urlMetaData: { meta: { title: 'Peta' } } }),
    linkEvent('https://a.test/x', 'Peta'),
  ],
  ['a video', link('https://www.youtube.com/watch?v=abcdefghijk'), undefined],
  [
    'a story of the own site',
    block('lorvanta_post', { url: `${ownSite}/ani/banjir-1a` }),
    [
      'scroll_view_url',
      { card_name: 'embed_story', url_link: `${ownSite}/ani/banjir-1a`, story_id: '98' },
    ],
  ],
  [
    'a tweet',
    block('twitter', { id: '12' }),
    [
      'scroll_view_url',
      { card_name: 'embed_twitter', url_link: 'https://twitter.com/i/web/status/12' },
    ],
  ],
  ['a tweet without its id', block('twitter', { url: 'https://twitter.com/a' }), undefined],
  [
    'a gallery',
    block('gallery', { galleryID: 'g' }),
    ['scroll_view_gallery', { card_name: 'gallery' }],
  ],
  ['a recipe', block('recipe'), ['view_schema', { schema_type: 'recipe' }]],
  [
    'a partner’s logo',
    block('spotlight', { logos: [{ label: 'Pena' }] }),
    ['view_embed', { label_name: 'Pena', url_link: '' }],
  ],
  ['an offer that hasn’t arrived', block('cta_card', { id: '7' }), undefined],
])('%s sends its event at most once', async (_name, node, event) => {
  const { makeVisible, sent } = renderRows()
  await makeVisible(node)
  await makeVisible(node)
  expect(sent).toEqual(event ? [event] : [])
})

test('the event for related links has the id of each linked story', async () => {
  const { makeVisible, sent } = renderRows()
  const items = [
    { url: `${ownSite}/ani/banjir-1a/full`, meta: { title: 'Banjir' } },
    { url: 'https://a.test' },
    { url: 'https://b.test/x', meta: { title: 'Mitra' } },
  ]
  const box = block('bacajuga', { bacaJuga: { iframely: { items } } })
  await makeVisible(box)
  await makeVisible(box)
  const seen = sent.map(([, context]) => [
    context.url_name,
    context.object_position,
    context.story_id,
  ])
  expect(seen.sort()).toEqual([
    ['Banjir', 0, '98'],
    ['Mitra', 1, null],
  ])
})

test('the embedded story sends its event once it has loaded', async () => {
  const { makeVisible, sent, tracker } = renderRows()
  await makeVisible(block('auto_embed_story'))
  expect(sent).toEqual([])
  tracker.embeddedStory.set('id', 's2').set('url', '/ani/lain')
  await makeVisible(block('auto_embed_story'))
  await makeVisible(block('auto_embed_story'))
  expect(sent.map(([name]) => name)).toEqual(['scroll_view_url', 'scroll_view_story'])
})

test('the events of an offer and a video have fields of their fetched records', async () => {
  const { makeVisible, sent } = renderRows({
    findCTACardByID: { FindCTACardByID: { buttonAttributes: { url: 'https://toko.test' } } },
    FindVideoStoryByID: { FindVideoStoryByID: { id: '8', statistic: { likeCount: 3 } } },
  })
  await makeVisible(block('cta_card', { id: '7' }))
  await makeVisible(block('video_story', { id: '8' }))
  expect(sent).toMatchObject([
    ['scroll_view_cta', { source: 's1', additional_info: '7', url_link: 'https://toko.test' }],
    ['scroll_view_video_story', { video_story_id: '8', like_count: 3 }],
  ])
})
