import { act, renderHook } from '@testing-library/react-native'
import type { StoryMini } from '@/core/data/types'
import { storyMiniFragment } from '@/core/records/story'
import { completeRecord } from '@/testing/completeRecord'
import { type StoryCardOptions, useComposeStoryMediaCardData } from './useComposeStoryMediaCardData'

const publisher = { name: 'Kabar', slug: 'kabar' }
const reader = { name: 'Budi', username: 'budi' }
const media = (mediaType: string) => [
  { mediaType, externalURL: 'https://else.test/a', publicID: 'v1', width: 1600, height: 900 },
]
const picture = { leadMedia: media('IMAGE') }
const portrait = { leadMedia: [{ ...picture.leadMedia[0], width: 600, height: 800 }] }
const summary = {
  overviewSummary: { generatedSummaryDocument: { type: 'RAW', document: 'Ringkas' } },
}
const gallery = (count: number) => ({
  object: {
    __typename: 'Gallery',
    id: 'g',
    galleryMedias: Array.from({ length: count }, () => ({ media: {} })),
  },
})
const poll = { object: { __typename: 'Polling', id: 'p' } }

const story = (fields: object) =>
  completeRecord<StoryMini>(storyMiniFragment, {
    id: 's1',
    slug: 'banjir-surut',
    title: 'Banjir surut',
    leadText: 'Warga pulang.',
    publisher,
    ...fields,
  })
const compose = (fields: object, options?: StoryCardOptions) =>
  renderHook(() => useComposeStoryMediaCardData(story(fields), options)).result.current

/** The type of the card, and its media. */
function describeCard(fields: object, options?: StoryCardOptions) {
  const { type, props } = compose(fields, options)
  if (type !== 'media-card') return [type]
  const component = props.media?.component
  const kind = component?.type as { name?: string; displayName?: string } | undefined
  return kind ? [type, component?.key ?? kind.displayName ?? kind.name] : [type]
}

const byReader = { publisher: null, author: reader }

test.each<[string, object, StoryCardOptions | undefined, string[]]>([
  ['a picture', picture, undefined, ['hero-media-card']],
  ['nothing to show', {}, undefined, ['media-card']],
  ['a moving picture', { leadMedia: media('GIF') }, undefined, ['media-card']],
  ['a summary', { ...picture, ...summary }, undefined, ['image-media-card']],
  [
    'a summary without captions',
    { ...picture, ...summary },
    { hideCaption: true },
    ['hero-media-card'],
  ],
  [
    'a poll',
    { ...picture, ...summary, storyAddOns: [poll] },
    undefined,
    ['media-card', 'CardPoll'],
  ],
  [
    'a poll with `hidePoll`',
    { ...picture, storyAddOns: [poll] },
    { hidePoll: true },
    ['hero-media-card'],
  ],
  [
    'a gallery',
    { ...picture, storyAddOns: [gallery(4)] },
    undefined,
    ['media-card', 'GalleryView'],
  ],
  [
    'a gallery with too few pictures',
    { ...picture, storyAddOns: [gallery(3)] },
    undefined,
    ['hero-media-card'],
  ],
  [
    'a gallery beside a video',
    { leadMedia: media('INTERNAL_VIDEO'), storyAddOns: [gallery(4)] },
    undefined,
    ['media-card', 'v1'],
  ],
  [
    'an embedded post',
    { leadMedia: media('TWITTER_POST') },
    undefined,
    ['media-card', 'https://else.test/a'],
  ],
  ['a reader’s story', { ...byReader, ...picture, ...summary }, undefined, ['media-card']],
  ['a reader’s poll', { ...byReader, storyAddOns: [poll] }, undefined, ['media-card']],
  [
    'a reader’s story with `forceUgcShowMedia`',
    { ...byReader, ...picture },
    { forceUgcShowMedia: true },
    ['hero-media-card'],
  ],
  [
    'a picture with `forceHeroSize`',
    picture,
    { forceHeroSize: 'small-hero-media-card' },
    ['small-hero-media-card'],
  ],
  [
    'a summary, forced to be a media card',
    { ...picture, ...summary },
    { forceMediaType: 'media-card' },
    ['media-card', 'ImageCoverMedia'],
  ],
  [
    'a reader’s story, forced to be a media card',
    { ...byReader, ...picture },
    { forceMediaType: 'media-card' },
    ['media-card'],
  ],
  [
    'a poll and a summary, forced to be an image card',
    { storyAddOns: [poll], ...summary },
    { forceMediaType: 'image-media-card' },
    ['image-media-card'],
  ],
  [
    'a poll without a summary, forced to be an image card',
    { ...picture, storyAddOns: [poll] },
    { forceMediaType: 'image-media-card' },
    ['media-card'],
  ],
  [
    'a video, forced to be a hero card',
    { leadMedia: media('VIDEO') },
    { forceMediaType: 'hero-media-card' },
    ['hero-media-card'],
  ],
])('the type and media of the card for %s', (_name, fields, options, expected) => {
  expect(describeCard(fields, options)).toEqual(expected)
})

test.each([
  ['landscape', picture, [1, 1]],
  ['portrait', portrait, [600, 800]],
  ['no picture', {}, [1, 1]],
])('the cover above a summary: %s', (_name, fields, ratio) => {
  expect(compose({ ...fields, ...summary }).props.media).toMatchObject({ ratio })
})

test.each<[string, object, StoryCardOptions | undefined, string[]]>([
  [
    'a story by the newsroom',
    { publisher: { ...publisher, organisation: { organisationType: 'INTERNAL_LORVANTA' } } },
    undefined,
    [],
  ],
  [
    'a story by a partner',
    { publisher: { ...publisher, organisation: {} } },
    undefined,
    ['media-partner'],
  ],
  ['a story by a reader', byReader, undefined, ['ugc']],
  ['a story by a reader with `hideAuthorTypeBadges`', byReader, { hideAuthorTypeBadges: true }, []],
  [
    'a story by an editor',
    { publisher: null, author: { ...reader, isInternal: true } },
    undefined,
    [],
  ],
  [
    'a disturbing story for adults that is open',
    { internalTags: ['HAS_DISTURBING_IMAGE'], isAgeRestrictedContent: true },
    { currentRead: true },
    ['disturbing-image', 'adult-content', 'current-read'],
  ],
  [
    'a disturbing story with a poll',
    { internalTags: ['HAS_DISTURBING_IMAGE'], storyAddOns: [poll] },
    undefined,
    [],
  ],
  [
    'a disturbing story with a poll and `hidePoll`',
    { internalTags: ['HAS_DISTURBING_IMAGE'], storyAddOns: [poll] },
    { hidePoll: true },
    ['disturbing-image'],
  ],
])('the badges of %s', (_name, fields, options, expected) => {
  expect([...(compose(fields, options).props.badges ?? [])]).toEqual(expected)
})

test('texts, date and paths', () => {
  const fields = {
    customTitle: '',
    customDescription: 'Pilihan',
    createdAt: '2026-01-02T03:04:05Z',
  }
  const options = { forceUseCustomTitle: true, forceUseCustomDescription: true }
  expect(compose({ ...fields, publishedAt: '' }, options).props).toMatchObject({
    to: '/kabar/banjir-surut',
    author: { name: 'Kabar', to: '/kabar' },
    content: {
      title: 'Banjir surut',
      caption: { content: 'Pilihan' },
      date: new Date('2026-01-02T03:04:05Z'),
    },
  })
  expect(compose({ ...fields, ...byReader }, { hideDate: true }).props).toMatchObject({
    to: '/budi/banjir-surut',
    author: { to: '/budi' },
    content: { caption: { content: 'Warga pulang.' }, date: undefined },
  })
})

test('a gallery that the reader has unblurred is blurred again for the next story in a recycled row', () => {
  const blurred = { isAgeRestrictedContent: true, storyAddOns: [gallery(4)] }
  const { result, rerender } = renderHook(
    ({ id }: { id: string }) => useComposeStoryMediaCardData(story({ ...blurred, id })),
    { initialProps: { id: 's1' } },
  )
  const galleryProps = () => {
    const { type, props } = result.current
    return type === 'media-card' && props.media?.component?.props
  }
  expect(galleryProps()).toMatchObject({ shouldBlurImage: true })
  act(() => result.current.props.onShowBlockedMedia?.())
  expect(galleryProps()).toMatchObject({ shouldBlurImage: false })
  rerender({ id: 's2' })
  expect(galleryProps()).toMatchObject({ shouldBlurImage: true })
})
