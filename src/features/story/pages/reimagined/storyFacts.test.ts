import type { StoredDocument } from '@/document/engine/types'
import { decideRestriction } from '../decideRestriction'
import { findTopCoverMedia } from '../findTopCoverMedia'
import { StoryHelperV2 } from '../StoryHelperV2'
import { getTargetingArguments } from '../useStoryBlocks'

const internal = { organisation: { organisationType: 'INTERNAL_LORVANTA' } }

test.each([
  [
    { publisher: null, author: { isInternal: false } },
    { isUGC: true, isExternalPublisher: true },
  ],
  [
    { publisher: null, author: { isInternal: true } },
    { isUGC: false, isExternalPublisher: true },
  ],
  [
    { publisher: internal, author: {} },
    { isUGC: false, isExternalPublisher: false },
  ],
  [{ publisher: { organisation: null } }, { isUGC: false, isExternalPublisher: true }],
  [{ collection: { category: 'LORVANTAPLUS' } }, { isLorvantaPlus: true, isBreakingNews: false }],
  [{ collection: { category: 'RUNNING_NEWS' } }, { isLorvantaPlus: false, isBreakingNews: true }],
])('a story with %j has the facts %j', (story, facts) => {
  for (const [name, fact] of Object.entries(facts)) {
    expect([name, StoryHelperV2[name as 'isUGC'](story as never)]).toEqual([name, fact])
  }
})

test.each([
  ['2024-03-01T00:00:00Z', '2024-03-08T00:00:00Z', true],
  ['2024-03-01T00:00:00Z', '2024-03-07T23:59:59Z', false],
  ['2024-03-01T00:00:00Z', null, false],
])('a story written %s and changed %s counts as updated: %s', (createdAt, updatedAt, isUpdated) => {
  expect(StoryHelperV2.isStoryUpdated({ createdAt, updatedAt })).toBe(isUpdated)
})

test('dates are Jakarta’s, without leading zeros, and never relative', () => {
  const story = { publishedAt: '2024-03-05T02:07:00Z', updatedAt: new Date().toISOString() }
  expect(StoryHelperV2.getStoryDate(story, 'PUBLISH')).toBe('5 Maret 2024 9:07 WIB')
  expect(StoryHelperV2.getStoryDate(story, 'UPDATE')).toMatch(/^\d+ \D+ \d{4} \d+:\d\d WIB$/)
})

test.each([
  ['a guest who said yes before', null, 'YES', 'LOGIN'],
  ['a reader without a birth date', { birthDate: null }, 'YES', 'BIRTH_DATE'],
  ['a reader with an unreadable birth date', { birthDate: 'kemarin' }, 'YES', 'BIRTH_DATE'],
  ['a reader with a birth date in the future', { birthDate: '2031-01-01' }, 'YES', 'BIRTH_DATE'],
  ['a reader who turns 17 this year', { birthDate: '2013-01-02T00:00:00Z' }, 'YES', 'LESS_THAN_18'],
  ['a reader aged 18 in December', { birthDate: '2012-12-30T00:00:00Z' }, '', 'SHOW_CONFIRMATION'],
  ['an adult who said no', { birthDate: '1990-05-05' }, 'NO', 'PROTOTECTED_CONTENT'],
  ['an adult who said yes', { birthDate: '1990-05-05' }, 'YES', 'ALLOWED_CONTENT'],
])('the age restriction for %s', (_who, reader, answer, type) => {
  expect(decideRestriction(reader, answer, new Date(2030, 0, 15))).toBe(type)
})

const media = { id: 'm1', externalURL: 'https://cdn.example/1.jpg', mediaType: 'IMAGE' }
const gallery = { __typename: 'Gallery', id: 'g1' }
const title = { type: 'heading-large' }
const figure = (image: object, data = {}) => ({
  type: 'figure',
  nodes: [{ object: 'block', type: 'image', data: { image, ...data } }],
})
const video = (posterMediaID: string) => ({
  type: 'internal_video',
  data: { id: 'v1', posterMediaID },
})

test.each<[string, object, object[], object | undefined]>([
  ['the story’s own picture', { media }, [title, figure({ id: 'm1' })], { type: 'IMAGE', media }],
  [
    'the same picture under another id',
    { media },
    [title, figure({ id: 'x', externalURL: media.externalURL })],
    { type: 'IMAGE' },
  ],
  ['another picture', { media }, [title, figure({ id: 'm2' })], undefined],
  [
    'two pictures that both lack an identity',
    { media: { mediaType: 'IMAGE', id: 'm1', externalURL: null } },
    [title, figure({ externalURL: null })],
    undefined,
  ],
  ['a disturbing picture', { media }, [title, figure({ id: 'm1' }, { blur: true })], undefined],
  ['a picture before the title', { media }, [figure({ id: 'm1' }), title], undefined],
  [
    'a gallery',
    { media, gallery },
    [title, { type: 'gallery' }],
    { type: 'GALLERY', media: gallery, allImages: [] },
  ],
  ['a gallery without lead picture', { gallery }, [title, { type: 'gallery' }], undefined],
  [
    'an own video',
    { media: { ...media, mediaType: 'INTERNAL_VIDEO' } },
    [title, video('m1')],
    { type: 'VIDEO', videoId: 'v1' },
  ],
  [
    'another video',
    { media: { ...media, mediaType: 'INTERNAL_VIDEO' } },
    [title, video('m2')],
    undefined,
  ],
])('finds any cover of a text that begins with %s', (_name, story, nodes, cover) => {
  const parts = story as { media?: object; gallery?: object }
  const found = findTopCoverMedia(
    {
      leadMedia: parts.media ? [parts.media] : null,
      storyAddOns: parts.gallery ? [{ object: parts.gallery }] : null,
    } as never,
    { document: { nodes } } as StoredDocument,
    [],
  )
  if (cover) expect(found).toMatchObject(cover)
  else expect(found).toBeUndefined()
})

test('advertisers get a story’s id and the words of its topics', () => {
  const topics = [{ slug: 'kabar-daerah' }, { slug: 'air' }]
  const story = { slug: 'banjir-surut-7Qx', topics } as Parameters<typeof getTargetingArguments>[0]
  expect([...getTargetingArguments(story)]).toEqual([
    ['PAGE_TYPE', 'article'],
    ['STORY', '7Qx'],
    ['CHANNEL', ''],
    ['TOPIC', [['kabar', 'daerah'], ['air']]],
    ['COLLECTION', ''],
  ])
})
