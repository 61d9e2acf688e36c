import type { StorySimple } from '@/core/data/types'
import { describeForBar, generateShareDefaultData } from './taggedShareData'

const story = {
  slug: 'banjir-surut-1a',
  title: 'Banjir surut',
  leadText: ' Air turun. ',
  author: { username: 'ani' },
  publishedAt: '2019-06-01T00:00:00Z',
}

test.each([
  ['a story', {}, 'line', /^Banjir surut \S+\/ani\/1a\?\S+=line\n\nInstall/],
  ['the phone’s sheet', {}, undefined, /^Air turun\. \S+shareID=x\n\n/],
  ['an old story', { publishedAt: '2018-06-01T00:00:00Z' }, 'line', /\/ani\/banjir-surut-1a\?/],
  ['a story without a date', { publishedAt: null }, 'line', /\/ani\/1a\?/],
  ['running news', { collection: { category: 'RUNNING_NEWS' } }, 'line', /\n\nIkuti kronologi/],
  ['a premium story', { collection: { category: 'LORVANTAPLUS' } }, 'line', /\n\nBaca gratis/],
  [
    'a quick story',
    { __typename: 'QuickStory', description: 'Singkat.' },
    undefined,
    /^Singkat\. \S+\/quickpost\/1a\?\S+\n\nInstall/,
  ],
])('the share bar’s message for %s', (_name, given, medium, message) => {
  const shared = { ...story, ...given } as StorySimple
  expect(generateShareDefaultData(describeForBar(shared), 'x', medium).message).toMatch(message)
})
