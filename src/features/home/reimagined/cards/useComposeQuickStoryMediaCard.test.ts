import { renderHook } from '@testing-library/react-native'
import type { QuickStory } from '@/core/data/types'
import { quickStoryFragment } from '@/core/records/quickStory'
import { completeRecord } from '@/testing/completeRecord'
import {
  type QuickStoryCardOptions,
  useComposeQuickStoryMediaCard,
} from './useComposeQuickStoryMediaCard'

const document = { type: 'SLATEJS', document: '{}' }
const disturbing = { internalTags: ['IS_DISTURBING'] }
const gallery = (count: number) => ({
  __typename: 'Gallery',
  galleryMedias: Array.from({ length: count }, () => ({
    media: { externalURL: 'https://else.test/a', ...disturbing },
  })),
})

function compose(fields: object, options?: QuickStoryCardOptions) {
  const quickStory = completeRecord<QuickStory>(quickStoryFragment, {
    ...{ id: 'q1', slug: 'abu', title: 'Abu', publisher: { slug: 'kabar' } },
    ...fields,
  })
  return renderHook(() => useComposeQuickStoryMediaCard(quickStory, options)).result.current
}

test.each<[string, object, QuickStoryCardOptions | undefined, object]>([
  ['a title and a text', { document }, undefined, { type: 'title-caption', title: 'Abu' }],
  ['only a text', { document, hideTitle: true }, undefined, { type: 'caption' }],
  ['neither title nor text', { hideTitle: true }, undefined, { type: 'title', title: 'Abu' }],
  [
    'a hidden title and caption',
    { document, hideTitle: true },
    { hideCaption: true },
    { type: 'title', title: 'Abu' },
  ],
])('the content of a card with %s', (_name, fields, options, content) => {
  expect(compose(fields, options)).toMatchObject({ to: '/quickpost/abu', content })
})

test('a disturbing gallery is blurred, and one with three pictures shows only the first, with a badge', () => {
  const fullGallery = compose({ object: gallery(4) })
  expect(fullGallery.appearance?.disableDisturbingCoverMedia).toBe(true)
  expect(fullGallery.media).toMatchObject({
    placement: 'top',
    component: { props: { shouldBlurImage: true } },
  })
  const cover = compose({ object: gallery(3) })
  expect(cover.appearance?.disableDisturbingCoverMedia).toBe(false)
  expect(cover.media).toMatchObject({
    placement: 'bottom',
    component: {
      props: { media: { imageUrl: 'https://else.test/a' }, badges: new Set(['disturbing-image']) },
    },
  })
  expect(compose({ object: gallery(0) }).media).toBeUndefined()
})
