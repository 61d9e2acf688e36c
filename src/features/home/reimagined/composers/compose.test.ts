import type { SectionItem } from '@/shell/SectionItem'
import { composeChannelSections } from './composeChannelSections'
import { composeForYouSections } from './composeForYouSections'
import { composeHomeSections } from './composeHomeSections'
import { composeLatestSections } from './composeLatestSections'
import { composeTopicSections } from './composeTopicSections'
import { composeTrendingSections } from './composeTrendingSections'
import { composeUserContentSections } from './composeUserContentSections'
import { hasOlderPage } from './useComposeLatestSectionData'

/** For example, "running-news-content 2.3" is the third entry of the second section. */
const rows = (items: SectionItem[]) =>
  items.map(({ type, value, position }) => {
    const name = value === 'placeholder' ? `${type} skeleton` : type
    const { cardPosition = '-', objectPosition } = position ?? {}
    return `${name} ${cardPosition}${objectPosition ? `.${objectPosition}` : ''}`
  })

/** Records whose content doesn't matter here. */
const records = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: String(index) })) as never[]
const [record] = records(1)
const entries = (...names: string[]) =>
  names.map(__typename => ({ object: { __typename } })) as never[]
const idleFeed = { loading: false, hasMore: true, hasFailed: false, hasNextPageFailed: false }

describe('home', () => {
  const empty = {
    snaps: [],
    runningNews: null,
    homeTopics: [],
    video: null,
    audio: null,
    pinnedCollection: null,
    otherTopics: [],
    specialCollection: null,
    trendingStories: [],
    channels: [],
  }

  test.each([
    ['nothing but the advertisement', {}, ['marketing-banner -']],
    [
      'breaking news as one section',
      { snaps: records(2), runningNews: { collection: record, feed: records(3) } },
      [
        'snap 1',
        'running-news-compartment-header 2',
        'running-news-content 2.1',
        'running-news-content 2.2',
        'running-news-content 2.3',
        'running-news-footer 2',
        'marketing-banner -',
      ],
    ],
    [
      'topics between the sections',
      { homeTopics: records(5), video: record, audio: { publishedAudio: record } as never },
      [
        'topic 1',
        'marketing-banner -',
        'video-recommendation 2',
        'topic 3',
        'audio-recommendation 4',
        'topic 5',
        'topic 6',
        'topic 7',
      ],
    ],
    [
      'the end of the page',
      {
        pinnedCollection: record,
        otherTopics: records(3),
        specialCollection: record,
        trendingStories: records(2),
        channels: records(2),
      },
      [
        'marketing-banner -',
        'pinned-lrvplus 1',
        'channel-topics 2',
        'lrvplus 3',
        'trending-ugc 4',
        'channel-stories 5',
        'channel-stories 6',
      ],
    ],
  ])('%s', (_name, sources, expected) => {
    expect(rows(composeHomeSections({ ...empty, ...sources }))).toEqual(expected)
  })
})

describe('for you', () => {
  const feed = { ...idleFeed, edges: [] }
  const empty = {
    topics: [],
    mostCommentedStories: [],
    pollingStory: null,
    trendingStories: [],
    feed,
  }

  test.each([
    [
      'topics with other sections between them, then the feed, whose audio story has a number but no row',
      {
        topics: records(4),
        mostCommentedStories: records(3),
        pollingStory: record,
        trendingStories: records(1),
        feed: { ...feed, edges: entries('Story', 'AudioStory', 'VideoStory') },
      },
      [
        'topic 1',
        'most-comment-stories 2',
        'topic 3',
        'topic 4',
        'story-polling 5',
        'trending-ugc 6',
        'topic 7',
        'story 8',
        'video 10',
      ],
    ],
    ['nothing while only the feed is loading', { feed: { ...feed, loading: true } }, []],
    [
      'the end of a feed without more pages',
      { feed: { ...feed, edges: entries('QuickStory'), hasMore: false } },
      ['quick-story 1', 'loadmore 2'],
    ],
    [
      'an error when the feed has failed',
      { topics: records(1), feed: { ...feed, hasFailed: true } },
      ['topic 1', 'invariant 2'],
    ],
  ])('%s', (_name, sources, expected) => {
    expect(rows(composeForYouSections({ ...empty, ...sources }))).toEqual(expected)
  })
})

describe('latest', () => {
  const idle = idleFeed
  const skeletons = Array.from({ length: 10 }, (_, index) => `story skeleton 1.${index + 1}`)

  test.each([
    ['skeletons first', { ...idle, loading: true }, skeletons],
    ['nothing after a failed first page', { ...idle, hasFailed: true }, []],
    ['nothing for an empty response', { ...idle, edges: [], hasMore: false }, []],
    [
      'entries with their numbers in the whole feed',
      { ...idle, edges: entries('Story', 'AudioStory', 'QuickStory') },
      ['story 1.1', 'quick-story 1.3'],
    ],
    [
      'the end of a feed without more pages',
      { ...idle, edges: entries('VideoStory'), hasMore: false },
      ['video 1.1', 'loadmore 1'],
    ],
    [
      'a button after a failed page',
      { ...idle, edges: entries('VideoStory'), hasNextPageFailed: true },
      ['video 1.1', 'loadmore 1'],
    ],
  ])('%s', (_name, sources, expected) => {
    expect(rows(composeLatestSections(sources))).toEqual(expected)
  })

  const fromNow = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString()
  test.each([
    [true, { hasMore: true, nextCursor: fromNow(-1) }],
    [true, { hasMore: true, nextCursor: fromNow(11) }],
    [false, { hasMore: true, nextCursor: fromNow(13) }],
    [false, { hasMore: true, nextCursor: 'soon' }],
    [false, { hasMore: false, nextCursor: fromNow(-1) }],
    [false, null],
  ])('%s: there is an older page after %j', (expected, info) => {
    expect(hasOlderPage(info as never)).toBe(expected)
  })
})

describe('topic', () => {
  const feed = { ...idleFeed, edges: entries('Story', 'VideoStory') }
  const sources = { isLookupLoading: false, videos: records(1), feed, promotedTopics: records(3) }
  const premiumAttributes = {
    enablePinnedStories: true,
    pinnedStories: records(2),
    enableVideoStories: true,
    enablePollingStories: true,
    pollingStories: records(3),
    enableGalleryStories: false,
    galleryStories: records(2),
  }

  test.each([
    [
      'an ordinary topic, with other topics',
      {},
      {},
      [
        'topic-header 1',
        'heading 2',
        'story 2.1',
        'video 3.2',
        'loadmore 4',
        'topics-compartment 5',
      ],
    ],
    [
      'an ordinary topic without contents, and with too few other topics',
      {},
      { feed: { ...feed, edges: [] }, promotedTopics: records(2) },
      ['topic-header 1'],
    ],
    [
      'an ordinary topic whose feed has failed',
      {},
      { feed: { ...feed, edges: [], hasFailed: true }, promotedTopics: [] },
      ['topic-header 1', 'invariant 2'],
    ],
    [
      "a topic of the editors' choice, still loading",
      { isEditorsPick: true },
      { feed: { ...feed, edges: [], loading: true }, promotedTopics: [] },
      [
        'topic-header 1',
        'summary-compartment 2',
        ...[3, 4, 5, 6, 7].map(position => `story skeleton ${position}`),
      ],
    ],
    [
      'a premium topic, without other topics',
      { isPremium: true, premiumAttributes },
      {},
      [
        'topic-header 1',
        'stories-compartment 2',
        'heading 3',
        'video 3',
        'heading 4',
        'story 4',
        'heading 5',
        'story 5.1',
        'video 6.2',
        'loadmore 7',
      ],
    ],
  ])('%s', (_name, topic, more, expected) => {
    const lookup = { FindTopicBySlug: { id: '1', ...topic } } as never
    expect(rows(composeTopicSections({ ...sources, ...more, lookup }))).toEqual(expected)
  })

  test('skeletons while the topic is loading, nothing if it doesn’t exist', () => {
    expect(rows(composeTopicSections({ ...sources, isLookupLoading: true }))).toEqual([
      'topic-header skeleton 1',
      'story skeleton 2',
      'story skeleton 3',
    ])
    expect(composeTopicSections(sources)).toEqual([])
  })
})

const tenSkeletons = (first: number) =>
  Array.from({ length: 10 }, (_, index) => `story skeleton ${index + first}`)

test.each([
  [{ edges: entries('Story', 'Story') }, ['channel-selector 1', 'story 2', 'story 3']],
  [{ edges: entries('Story'), hasMore: false }, ['channel-selector 1', 'story 2', 'loadmore 3']],
  [{ loading: true }, ['channel-selector 1', ...tenSkeletons(2)]],
  [{ hasMore: false }, ['channel-selector 1', 'invariant 2']],
  [{ hasFailed: true }, ['channel-selector 1', 'invariant 2']],
])('trending: %j', (feed, expected) => {
  const sources = { channels: records(2), feed: { ...idleFeed, edges: [], ...feed } }
  expect(rows(composeTrendingSections(sources))).toEqual(expected)
})

test.each([
  [1, { hasMore: false }, ['heading 1', 'story 1.1']],
  [0, { hasMore: false }, []],
  [2, { hasFailed: true }, ['heading 1', 'story 1.1', 'story 1.2', 'invariant 2']],
  [2, { loading: true }, ['heading 1', 'story 1.1', 'story 1.2', 'loadmore 2']],
  [
    1,
    { edges: entries('Story'), hasMore: false },
    ['heading 1', 'story 1.1', 'heading 2', 'story 2.1', 'loadmore 3'],
  ],
  [
    0,
    { edges: [...entries('Story'), { object: null }, ...entries('Story')] },
    ['heading 1', 'story 1.1', 'story 1.3'],
  ],
])("readers' contents: %i popular and %j", (count, newest, expected) => {
  const popular = entries(...Array<string>(count).fill('Story'))
  const sources = { popular, newest: { ...idleFeed, edges: [], ...newest } }
  expect(rows(composeUserContentSections(sources))).toEqual(expected)
})

test.each([
  [
    { topics: records(1) },
    entries('Story', 'AudioStory', 'QuickStory'),
    ['topic 1', 'heading 2', 'story 2.1', 'quick-story 2.3', 'loadmore 3'],
  ],
  [
    {
      topics: records(3),
      mostCommentedStories: records(3),
      video: record,
      pollingStory: record,
      trendingStories: records(1),
    },
    [],
    [
      'topic 1',
      'channel-topics 2',
      'most-comment-stories 3',
      'video-recommendation 4',
      'story-polling 5',
      'trending-ugc 6',
      'heading 7',
      'invariant 7',
    ],
  ],
])('channel: %j', (sources, edges, expected) => {
  const empty = {
    topics: [],
    mostCommentedStories: [],
    video: null,
    pollingStory: null,
    trendingStories: [],
  }
  const feed = { ...idleFeed, edges, hasMore: false }
  expect(rows(composeChannelSections({ ...empty, ...sources, feed }))).toEqual(expected)
})
