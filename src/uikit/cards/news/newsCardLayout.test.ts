import { getAspectRatio, getNewsCardPadding } from './newsCardLayout'

const flags = (text: string) => ['full', 'unindent', 'embed'].map(flag => text.includes(flag))

test.each([
  ['HERO', '', [0, 0, 0]],
  ['BIG', '', [20, 16, 16]],
  ['BIG', 'full', [0, 0, 16]],
  ['BIG', 'unindent', [0, 0, 16]],
  ['BIG', 'embed', [20, 16, 16]],
  ['SMALL', 'full embed', [0, 0, 0]],
  ['REGULAR', 'embed', [10, 10, 10]],
  ['REGULAR', 'unindent', [20, 16, 16]],
])('a %s card with "%s" is padded by %j', (variant, text, expected) => {
  const [full, unindent, embed] = flags(text)
  const { paddingX, paddingY, paddingBottom } = getNewsCardPadding(variant, full, unindent, embed)
  expect([paddingX, paddingY, paddingBottom]).toEqual(expected)
})

test.each([
  [1920, 1080, [16, 9]],
  [1000, 849, [1000, 849]],
  [1200, 800, [3, 2]],
])('the aspect ratio of %s × %s is %j', (width, height, ratio) => {
  expect(getAspectRatio(width, height)).toEqual(ratio)
})
