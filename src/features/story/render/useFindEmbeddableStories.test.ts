import type { StoryMini } from '@/core/data/types'
import { pickEmbeddableStory } from './useFindEmbeddableStories'

test.each([
  ['not the one being read', 'AB', 'A', '', 'B', ''],
  ['not one that was shown', 'ABC', 'A', 'B', 'C', 'B'],
  ['the first again when all were shown', 'AB', 'B', 'A', 'A', ''],
  ['even the one being read when there is no other', 'AB', 'A', 'B', 'A', ''],
  ['none without a response', '', 'A', 'B', undefined, ''],
])('picks %s', (_name, offered, current, shown, picked, remembered) => {
  const stories = Array.from(offered, id => ({ id }) as StoryMini)
  const shownIDs = new Set(shown)
  expect(pickEmbeddableStory(stories, current, shownIDs)?.id).toBe(picked)
  expect([...shownIDs].join('')).toBe(remembered)
})
