import { injectAtPositionOfStoryInParagraph } from './injectAtPositionOfStoryInParagraph'

const types: Record<string, string> = { p: 'paragraph', i: 'image', X: 'banner' }
const story = (nodes: string) => ({
  document: { nodes: [...nodes].map(letter => ({ type: types[letter] })) },
})
const block = { type: types.X }

test.each([
  ['ppppp', 0.5, 'after', 'ppXppp'],
  ['pppp', 0.5, 'after', 'ppXpp'],
  ['ppp', 0.5, 'after', 'pXpp'],
  ['p', 0.5, 'after', 'p'],
  ['iipp', 0, 'before', 'iiXpp'],
  ['ppip', 1, 'after', 'ppipX'],
  ['ppip', 1, 'before', 'ppiXp'],
  ['ii', 0, 'before', 'ii'],
  ['ppppp', 1.2, 'after', 'ppppp'],
] as const)('%s at %s %s gives %s', (nodes, at, position, expected) => {
  const value = story(nodes)
  const given = structuredClone(value)
  expect(injectAtPositionOfStoryInParagraph(value, { at, position, block })).toEqual(
    story(expected),
  )
  expect(value).toEqual(given)
})

test('returns the same story if it is skipped or has no document', () => {
  const value = story('pp')
  const skip = ({ totalParagraph }: { totalParagraph: number }) => totalParagraph < 3
  expect(injectAtPositionOfStoryInParagraph(value, { at: 0, block, skip })).toBe(value)
  const empty = {}
  expect(injectAtPositionOfStoryInParagraph(empty, { at: 0, block })).toBe(empty)
})
