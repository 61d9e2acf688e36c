import { hasSharpBackground, type SnapObject } from './readSnapStory'
import { getItemLink } from './snapLinks'

const addOns = (...kinds: string[]) => ({
  storyAddOns: kinds.map(__typename => ({ object: { __typename } })),
})
const videoLead = { leadMedia: [{ mediaType: 'INTERNAL_VIDEO', publicID: 'v' }] }
const byReader = { publisher: null, author: { username: 'sari', isInternal: false } }

test.each([
  ['a plain story', {}, 'Baca artikel', true],
  ['a staff member’s story', { ...byReader, author: { isInternal: true } }, 'Baca artikel', true],
  ['a reader’s story', byReader, 'Baca artikel', false],
  ['a reader’s story with a poll', { ...byReader, ...addOns('Polling') }, 'Lihat polling', false],
  ['a story with a gallery and a poll', addOns('Gallery', 'Polling'), 'Lihat polling', false],
  [
    'a story with a video and a gallery',
    { ...addOns('Gallery'), ...videoLead },
    'Tonton video',
    false,
  ],
  ['a story with a gallery', addOns('Recipe', 'Gallery'), 'Lihat foto', false],
  ['a story for adults', { isAgeRestrictedContent: true }, 'Baca artikel', false],
  ['a disturbing story', { internalTags: ['HAS_DISTURBING_IMAGE'] }, 'Baca artikel', false],
])('%s has the right link button and background', (_, fields, words, isSharp) => {
  const story = {
    __typename: 'Story',
    slug: 's',
    publisher: { slug: 'p' },
    ...fields,
  } as SnapObject
  expect(getItemLink(story)?.text).toBe(`${words} selengkapnya`)
  expect(hasSharpBackground(story)).toBe(isSharp)
})

test.each([null, { __typename: 'Quiz' }])('an item of an unknown type has no button', object => {
  expect(getItemLink(object as SnapObject)).toBeUndefined()
})
