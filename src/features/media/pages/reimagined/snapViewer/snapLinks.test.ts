import { hasSharpBackground, type SnapObject } from './readSnapStory'
import { getItemLink } from './snapLinks'

const addOns = (...kinds: string[]) => ({
  storyAddOns: kinds.map(__typename => ({ object: { __typename } })),
})
const videoLead = { leadMedia: [{ mediaType: 'INTERNAL_VIDEO', publicID: 'v' }] }
const byReader = { publisher: null, author: { username: 'sari', isInternal: false } }

test.each([
  ['a plain story', {}, 'Baca artikel', true],
  ['a staff member’s', { ...byReader, author: { isInternal: true } }, 'Baca artikel', true],
  ['a reader’s', byReader, 'Baca artikel', false],
  ['a reader’s with a poll', { ...byReader, ...addOns('Polling') }, 'Lihat polling', false],
  ['a gallery and a poll', addOns('Gallery', 'Polling'), 'Lihat polling', false],
  ['a gallery under a video', { ...addOns('Gallery'), ...videoLead }, 'Tonton video', false],
  ['a gallery', addOns('Recipe', 'Gallery'), 'Lihat foto', false],
  ['one for adults', { isAgeRestrictedContent: true }, 'Baca artikel', false],
  ['a disturbing one', { internalTags: ['HAS_DISTURBING_IMAGE'] }, 'Baca artikel', false],
])('%s has its button and its background', (_, fields, words, isSharp) => {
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
