import { withoutOldStory } from './StackGarbageCollector'

const stack = (...names: string[]) => ({
  index: names.length - 1,
  routes: names.map((name, place) => ({ name, key: `${name}-${place}` })),
})
const prune = (state: object, key: string) =>
  withoutOldStory(state as Parameters<typeof withoutOldStory>[0], key)

test('removes the story two places below the page, which stays on top', () => {
  const pruned = prune(stack('Tab', 'DetailStory', 'DetailStory', 'DetailStory'), 'DetailStory-3')
  expect(pruned.routes.map(({ key }) => key)).toEqual(['Tab-0', 'DetailStory-2', 'DetailStory-3'])
  expect(pruned.index).toBe(2)
})

test.each([
  ['another page lies over it', ['Tab', 'DetailStory', 'DetailStory', 'DetailComment'], 2],
  ['the tabs lie two places below', ['Tab', 'DetailStory', 'DetailStory'], 2],
  ['the stack is short', ['DetailStory'], 0],
])('removes nothing when %s', (_why, names, place) => {
  const state = stack(...names)
  expect(prune(state, `DetailStory-${place}`)).toBe(state)
})
