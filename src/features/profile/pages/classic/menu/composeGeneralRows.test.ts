import { composeGeneralRows } from './useGetGeneralMenuItems'

test.each([
  [true, ['Audio Story', 'Piala', 'Mudik', 'Trending']],
  [false, ['Trending', 'Piala', 'Mudik', 'Kabar Daerah']],
])('with audio: %s, the rows around the premium topics are %j', (hasAudio, names) => {
  const premiumTopics = ['Piala', 'Mudik'].map(name => ({ id: name, slug: name, name }))
  const rows = composeGeneralRows({ hasAudio, premiumTopics, anyPinnedBreakingNews: false })
  expect(rows.slice(4, 8).map(({ name }) => name)).toEqual(names)
})
