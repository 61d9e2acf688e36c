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
  ['title and text', { document }, undefined, { type: 'title-caption', title: 'Abu' }],
  ['text alone', { document, hideTitle: true }, undefined, { type: 'caption' }],
  ['no text', { hideTitle: true }, undefined, { type: 'title', title: 'Abu' }],
  [
    'no caption',
    { document, hideTitle: true },
    { hideCaption: true },
    { type: 'title', title: 'Abu' },
  ],
])('%s', (_name, fields, options, content) => {
  expect(compose(fields, options)).toMatchObject({ to: '/quickpost/abu', content })
})

test('a disturbing gallery blurs its pictures, and a smaller one covers its first picture', () => {
  const strip = compose({ object: gallery(4) })
  expect(strip.appearance?.disableDisturbingCoverMedia).toBe(true)
  expect(strip.media).toMatchObject({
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
