import type { StoryMini } from '@/core/data/types'
import { chooseCardMedia } from './chooseCardMedia'

const lead = (mediaType: string) => [{ mediaType, externalURL: 'address', publicID: 'video-1' }]
const gallery = { __typename: 'Gallery' }
const storyAddOns = [{ addOnType: 'GALLERY', object: gallery }]

test.each([
  [
    { leadMedia: lead('IMAGE'), storyAddOns },
    { type: 'GALLERY', object: gallery },
  ],
  [{ leadMedia: lead('IMAGE'), storyAddOns, isAgeRestrictedContent: true }, undefined],
  [{ leadMedia: lead('GIF') }, { type: 'MEDIA', object: lead('GIF')[0] }],
  [{ leadMedia: lead('VIDEO') }, { type: 'EMBED_URL', object: { url: 'address' } }],
  [{ leadMedia: lead('INTERNAL_VIDEO') }, { type: 'VIDEO', object: { id: 'video-1' } }],
  [{ leadMedia: [] }, undefined],
])('a story with %j shows %j', (story, media) => {
  expect(chooseCardMedia({ __typename: 'Story', ...story } as StoryMini)).toEqual(media)
})
