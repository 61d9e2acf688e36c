/*
 * Checks which links the search sheet offers on each kind of screen, and in what order. `compose`
 * runs the real function on shared sources, which a case can override, and flattens each entry to
 * a short text. A whole sheet can then be compared as a list of strings.
 */
import { composeSearchModalData, type SearchModalSources } from './composeSearchModalData'

/**
 * The cast to `never[]` lets the same small objects stand for channels and for topics, whose types
 * differ.
 */
const named = (...slugs: string[]) => slugs.map(slug => ({ slug, name: slug })) as never[]
const sources: SearchModalSources = {
  channels: named('news', 'bola', 'tekno'),
  orderedChannels: named('a', 'b', 'c', 'd', 'e', 'f'),
  promotedTopics: named('banjir', 'mudik'),
}
const runningNews = { slug: 'gempa', title: 'Gempa' }

/** Returns each entry as a text: its type, then the slugs of its links. */
const compose = (name: string, more: Partial<SearchModalSources> = {}, params?: object) =>
  composeSearchModalData({ name, params }, { ...sources, ...more }).map(entry => {
    // `latest` has no value and `trending` may lack one. Both become an empty text, and the `trim`
    // below removes the space left over.
    const value = 'value' in entry ? (entry.value ?? '') : ''
    const slugs = typeof value === 'string' ? value : value.map(({ slug }) => slug).join(' ')
    return `${entry.type} ${slugs}`.trim()
  })

// An empty `orderedChannels` gives a bare `channel`, while channels that are undefined give
// `channel placeholder`.
test.each([
  ['Home', {}, ['channel news bola tekno', 'trending', 'latest']],
  ['Home', { channels: undefined }, ['channel placeholder', 'trending', 'latest']],
  ['ForYou', {}, ['channel a b c d e', 'trending a', 'latest']],
  ['ForYou', { orderedChannels: [] }, ['channel', 'trending', 'latest']],
  [
    'ForYou',
    { runningNews },
    ['channel a b c d e', 'topic /breakingnews/gempa', 'trending a', 'latest'],
  ],
  ['Trending', {}, ['channel news bola tekno', 'topic /topic/banjir /topic/mudik', 'latest']],
  ['Latest', { runningNews }, ['channel news bola tekno', 'topic /breakingnews/gempa', 'trending']],
])('on %s with %j', (name, more, entries) => {
  expect(compose(name, more)).toEqual(entries)
})

// `bola` is missing from the channels because it is the page itself. The running news is passed in
// to show that this page leaves it out.
test('on a channel’s page the sheet has the other channels and this channel’s trending stories', () => {
  expect(compose('DetailChannel', { runningNews }, { slug: 'bola' })).toEqual([
    'channel news tekno',
    'trending bola',
    'latest',
  ])
})
