import type { Comment } from '@/core/data/types'
import type { Owned } from './cardRecords'
import { StoryHelper } from './StoryHelper'

const author = { __typename: 'User' as const, id: 'u', name: 'Dewi', username: 'dewi' }
const publisher = { __typename: 'Publisher' as const, id: 'p', name: 'Lini', slug: 'lini' }
const organisation = (organisationType: string) => ({ organisationType }) as never

test.each<[Owned & { slug: string }, string | undefined, boolean | undefined, string]>([
  [{ author, publisher, slug: 'a-b-c' }, undefined, undefined, '/lini/a-b-c'],
  [{ author, publisher, slug: 'a-b-c' }, 'TRENDING', true, '/lini/c?ref=trenstory'],
  [{ author, publisher: null, slug: 'abc' }, 'RELATED_STORY', true, '/dewi/abc?ref=rel'],
  [{ author, slug: 'a-' }, 'RELATED_STORY_MEDIA', true, '/dewi/?ref=relmedia'],
  [{ author: { ...author, username: null }, slug: 'a' }, 'HOME', false, '//a'],
])('the path of %j from %s, short: %s', (story, source, short, path) => {
  expect(StoryHelper.getStoryPath(story, source, short)).toBe(path)
})

test.each<[string, Owned, string | undefined]>([
  ['an editor', { author: { ...author, isInternal: true } }, undefined],
  ['a reader', { author: { ...author, isInternal: false } }, 'UGC'],
  ['an author without `isInternal`', { author }, 'UGC'],
  ['a publisher without the field `organisation`', { author, publisher }, undefined],
  [
    'a publisher of the platform itself',
    { publisher: { ...publisher, organisation: organisation('INTERNAL_LORVANTA') } },
    undefined,
  ],
  [
    'a partner',
    { publisher: { ...publisher, organisation: organisation('MEDIA_PARTNER') } },
    'MEDIA PARTNER',
  ],
  [
    'a publisher without organisation',
    { publisher: { ...publisher, organisation: null } },
    'MEDIA PARTNER',
  ],
])('the label of %s', (_, story, label) => {
  expect(StoryHelper.getStoryAuthorLabel(story)).toBe(label)
})

const media = (externalURL: string) => ({ externalURL }) as never

test.each([
  [{ leadMedia: [media('a.webp?b.webp')] }, true, 'a.jpg?b.webp'],
  [
    { leadMedia: [media('a.png')], headline: { coverMedia: media('h.webp') } as never },
    true,
    'h.jpg',
  ],
  [
    { leadMedia: [media('a.png')], headline: { coverMedia: media('h.webp') } as never },
    false,
    'a.png',
  ],
  [
    { leadMedia: [media('a.png')], headline: { coverMedia: null } as never },
    true,
    'placeholder.jpg',
  ],
  [{ leadMedia: [] }, false, 'placeholder.jpg'],
])('the picture of %j, headline: %s', (story, useHeadline, path) => {
  expect(StoryHelper.getImagePath(story, useHeadline)).toBe(path)
})

test('card data have defaults for missing fields', () => {
  const story = { author, slug: '', id: '7', title: ' Judul ' }
  const card = StoryHelper.getNewsCardData(story, false, { like: 3 }, '')
  expect(card).toMatchObject({
    path: '/dewi/',
    title: 'Judul',
    slug: '7',
    caption: '',
    meta: { likeCount: 3, commentCount: 0, adultContent: false },
  })
  expect(Date.now() - card.publishDate.getTime()).toBeLessThan(1000)
  const draft = { ...story, attributes: { isAgeRestrictedContent: true } as never }
  expect(StoryHelper.getNewsCardData(draft).meta.adultContent).toBe(true)
})

const comment = (object: object | null) =>
  ({ id: 'k', author, document: { document: '{}' }, deletedAt: '', object }) as unknown as Comment

test.each([
  [
    { __typename: 'Story', slug: 's', title: 'T', author, leadMedia: [media('a')] },
    '/dewi/s',
    'T',
    'a',
  ],
  [
    {
      __typename: 'VideoStory',
      id: 'v',
      title: 'V',
      author,
      publisher,
      video: { posterMedia: media('p') },
    },
    '/lini/video/v',
    'V',
    'p',
  ],
  [{ __typename: 'QuickStory', slug: 'q', title: 'Q', author }, '/', 'Story Title', ''],
])('a comment on %j has a link to that record', (object, path, title, image) => {
  expect(StoryHelper.getCommentNewsItemData(comment(object)).story).toEqual({ path, title, image })
})

test('the replies of a comment have no replies themselves', () => {
  const data = StoryHelper.getCommentItemData(comment(null), [comment(null)])
  expect(data).toMatchObject({
    deleted: false,
    news: undefined,
    replies: [{ id: 'k', replies: [] }],
  })
})
