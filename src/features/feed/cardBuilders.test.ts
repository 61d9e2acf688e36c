import type { QuickStory } from '@/core/data/types'
import type { CardDraft, CardStory } from '@/core/records/cardRecords'
import { runningNewscontentDataFromQuickStoryOrStoryFragment } from '@/features/running-news/classic/compartment/runningNewscontentDataFromQuickStoryOrStoryFragment'
import type { CardContentOptions } from './cardContentOptions'
import { composeCardContent } from './composeCardContent'
import { contentDataFromSimpleStoryFragment } from './contentDataFromSimpleStoryFragment'
import { imageDataFromSimpleStoryFragment } from './imageDataFromSimpleStoryFragment'

const picture = (externalURL: string | null, mediaType = 'IMAGE', fields: object = {}) =>
  ({ externalURL, mediaType, width: 8, height: 6, ...fields }) as never

const addOn = (object: object) => ({ object }) as never
const gallery = addOn({
  __typename: 'Gallery',
  galleryMedias: [{ media: picture('c/zelvar/g/zelvar/1') }],
})
const poll = addOn({ __typename: 'Polling' })

const story = (fields: Partial<CardStory> = {}) =>
  ({
    __typename: 'Story',
    id: '7',
    slug: 'banjir-7',
    title: 'Banjir',
    leadText: 'Air naik.',
    createdAt: '2024-01-05T03:00:00Z',
    author: { id: 'u', name: 'Dewi', username: 'dewi', isInternal: false },
    publisher: null,
    storyAddOns: [],
    ...fields,
  }) as unknown as CardStory

const collection = (category: string) => ({ category }) as never

test('a reader’s story has a label instead of an avatar, and its author opens the story, too', () => {
  expect(contentDataFromSimpleStoryFragment(story())).toMatchObject({
    title: 'Banjir',
    summary: 'Air naik.',
    date: '5 Jan 2024',
    path: '/dewi/banjir-7',
    configs: new Set(['HIDE AVATAR']),
    author: { name: 'Dewi', path: '/dewi/banjir-7', label: 'UGC' },
  })
})

test('a partner story in a collection keeps its avatar and badge', () => {
  const publisher = { name: 'Lini', slug: 'lini', isVerified: true, organisation: null }
  const card = contentDataFromSimpleStoryFragment(
    story({ publisher: publisher as never, collection: collection('LORVANTAPLUS') }),
  )
  expect(card.author).toMatchObject({ flags: new Set(['VERIFIED']) })
  expect(card.author.label).toBeUndefined()
  expect(card.configs.size).toBe(0)
})

test.each<[Partial<CardStory>, string[]]>([
  [{ storyAddOns: [poll, gallery] }, ['HAS GALLERY']],
  [{ storyAddOns: [poll] }, ['HAS POLLING']],
  [{ leadMedia: [picture('https://youtu.be/abcdefghijk')] }, ['HAS VIDEO']],
  [{ leadMedia: [picture(null, 'INTERNAL_VIDEO')] }, ['HAS VIDEO']],
  [{ leadMedia: [picture(null)] }, []],
  [
    { internalTags: ['HAS_DISTURBING_IMAGE'], isAgeRestrictedContent: true },
    ['DISTURBING IMAGE', 'ADULT CONTENT'],
  ],
])('the card of a story with %j has the flags %j', (fields, flags) => {
  const { configs } = contentDataFromSimpleStoryFragment(story(fields))
  expect([...configs]).toEqual([...flags, 'HIDE AVATAR'])
})

const customTexts: Partial<CardStory> = {
  customTitle: 'Sendiri',
  customDescription: '',
  metaDescription: 'Meta',
}
const custom: CardContentOptions = { useCustomTitle: true, useCustomDescription: true }

test.each<[string, Partial<CardStory>, CardContentOptions, string[]]>([
  ['without the option', { collection: collection('RUNNING_NEWS') }, {}, ['Banjir', 'Air naik.']],
  ['of running news', { collection: collection('RUNNING_NEWS') }, custom, ['Sendiri', '']],
  ['of another collection', { collection: collection('LORVANTAPLUS') }, custom, ['Banjir', '']],
])("an editor's own texts on a card %s", (_, fields, options, texts) => {
  const card = contentDataFromSimpleStoryFragment(story({ ...customTexts, ...fields }), options)
  expect([card.title, card.summary]).toEqual(texts)
})

test('a timeline uses the custom title in any collection, and hides the text of an adult story', () => {
  const entry = runningNewscontentDataFromQuickStoryOrStoryFragment(story(customTexts), custom)
  expect(entry).toMatchObject({ title: 'Sendiri', summary: 'Meta', path: '/dewi/banjir-7' })
  const adult = story({ ...customTexts, isAgeRestrictedContent: true })
  const hidden = runningNewscontentDataFromQuickStoryOrStoryFragment(adult, custom)
  expect(hidden.summary).toBeUndefined()
  expect(hidden.configs.has('ADULT CONTENT')).toBe(true)
})

test.each([
  [false, 'isi', '/quickpost/kilat'],
  [true, '', ''],
])(
  'the path and text of a quick story in a timeline if `disableNavigation` is %s',
  (disableNavigation, document, path) => {
    const quick = { __typename: 'QuickStory', slug: 'kilat', document: { document } }
    const entry = runningNewscontentDataFromQuickStoryOrStoryFragment(quick as QuickStory, {
      disableNavigation,
    })
    expect(entry.path).toBe(path)
    expect(Boolean(entry.summary)).toBe(document !== '')
  },
)

const headline = (coverMedia: unknown) => ({ headline: { coverMedia } as never })

test.each<[string, Partial<CardStory>, object]>([
  [
    "a headline's cover and a gallery",
    { ...headline(picture('h')), storyAddOns: [gallery] },
    { src: 'h', ratio: 'wide' },
  ],
  [
    'a gallery',
    { storyAddOns: [gallery], leadMedia: [picture('l')] },
    { src: 'c/g/zelvar/1', ratio: 'wide' },
  ],
  [
    'a video of the platform',
    { leadMedia: [picture('v', 'INTERNAL_VIDEO', { publicID: 'id9' })] },
    { src: expect.stringMatching(/\/image\/poster\/.*\/id9\.jpg$/) },
  ],
  ['a lead picture', { leadMedia: [picture('l')] }, { src: 'l', width: 8, height: 6 }],
  ['nothing', { leadMedia: null }, { src: 'F', width: 0, ratio: 'wide' }],
  [
    'an embedded post and a headline without a cover',
    { ...headline(null), leadMedia: [picture('https://www.facebook.com/akun/posts/123')] },
    { src: 'F', mediaType: 'IMAGE' },
  ],
])('the picture of a story with %s', (_, fields, image) => {
  expect(imageDataFromSimpleStoryFragment(story(fields), 'F', 'wide')).toMatchObject(image)
})

test('a list can change the look of its cards', () => {
  const card = composeCardContent(story({ publishedAt: '2024-02-01T00:00:00Z' }), {
    config: new Set(['EMBED']),
    label: new Set(['HEADLINE', 'TRENDING']),
    removedLabel: new Set(['HEADLINE']),
    highlighted: true,
    authorLabel: 'PROMOTED',
    dateConfig: { dateFormat: 'd/M' },
  })
  expect([...card.labels]).toEqual(['TRENDING'])
  expect([...card.configs]).toEqual(['HIDE AVATAR', 'EMBED', 'HIGHLIGHTED'])
  expect([card.author.label, card.date]).toEqual(['PROMOTED', '1/2'])
})

test('a draft opens the editor, and its date is that of its last change', () => {
  const draft = {
    __typename: 'Draft',
    slug: 'd',
    title: 'Konsep',
    updatedAt: '2024-03-01',
    isRevision: true,
  }
  expect(composeCardContent(draft as CardDraft, {})).toMatchObject({
    path: '/editor/d?myContent=true',
    date: '1 Mar 2024',
    labels: new Set(['PUBLISHED']),
  })
})
