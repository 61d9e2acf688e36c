import { removeOldStory } from './StackGarbageCollector'

const stack = (...names: string[]) => ({
  index: names.length - 1,
  routes: names.map((name, position) => ({ name, key: `${name}-${position}` })),
})
const removeStoryBelow = (state: object, key: string) =>
  removeOldStory(state as Parameters<typeof removeOldStory>[0], key)

test('removes the story two places below the page, which stays on top', () => {
  const newState = removeStoryBelow(
    stack('Tab', 'DetailStory', 'DetailStory', 'DetailStory'),
    'DetailStory-3',
  )
  expect(newState.routes.map(({ key }) => key)).toEqual(['Tab-0', 'DetailStory-2', 'DetailStory-3'])
  expect(newState.index).toBe(2)
})

test.each([
  ['another page lies over it', ['Tab', 'DetailStory', 'DetailStory', 'DetailComment'], 2],
  ['the tabs lie two places below', ['Tab', 'DetailStory', 'DetailStory'], 2],
  ['the stack is short', ['DetailStory'], 0],
])('removes nothing when %s', (_why, names, position) => {
  const state = stack(...names)
  expect(removeStoryBelow(state, `DetailStory-${position}`)).toBe(state)
})
