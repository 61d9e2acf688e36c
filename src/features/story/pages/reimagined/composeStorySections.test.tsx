import { Text } from 'react-native'
import {
  composeStorySections,
  type RelatedSources,
  type StoryPageParts,
  type StorySectionItem,
} from './composeStorySections'

const noData = { data: undefined, loading: false }
const loading = { data: undefined, loading: true }
const nothingRelated: RelatedSources = {
  topic: noData,
  premiumCollection: noData,
  channelStories: noData,
  runningNews: noData,
  promotedTopics: noData,
}

const story = {
  id: 's1',
  author: { name: 'Dewi' },
  topics: [{ id: 't1' }, { id: 't2' }],
  overviewSummary: { id: 'r1' },
  storyAddOns: [
    { object: { __typename: 'Gallery', id: 'g1' } },
    { object: { __typename: 'Polling', id: 'p1' } },
  ],
  statistic: { commentCount: 12 },
}
const blocks = ['heading-large', 'paragraph', 'figure', 'paragraph', 'paragraph']

function compose(page: object, related: object = {}) {
  const parts = {
    story,
    nodes: blocks.map(type => ({ type, node: <Text /> })),
    onConfirmRestriction: async () => {},
    ...page,
  }
  return composeStorySections(parts as unknown as StoryPageParts, {
    ...nothingRelated,
    ...(related as Partial<RelatedSources>),
  })
}

const outline = (items: StorySectionItem[]) =>
  items.map(({ type, position }) =>
    [type, position?.cardPosition ?? '-', position?.objectPosition].filter(Boolean).join(' '),
  )

test('the related sections follow the story, and all sections are numbered', () => {
  const channelStories = { data: { channel: {}, stories: [] }, loading: false }
  const promotedTopics = { data: [{ id: 't9' }], loading: false }
  const items = compose({}, { channelStories, promotedTopics })
  expect(outline(items)).toEqual([
    'story-header-section 1',
    'story-author-header-section 2',
    'summary-compartment 3',
    'paragraph 4',
    'figure 5',
    'paragraph 6',
    'paragraph 7',
    'story-polling-section 8',
    'story-topic-section 9',
    'story-footer-section 10',
    'channel-stories 11',
    'comment 12',
    'topics-compartment 13',
    'story-load-more-section 14',
  ])
  expect(items.find(({ type }) => type === 'comment')?.value).toEqual({ total: 12 })
})

test('the disclaimer of a reader’s story has no number', () => {
  expect(outline(compose({ isUGC: true })).slice(1, 4)).toEqual([
    'story-author-header-section 2',
    'story-author-disclaimer-section -',
    'summary-compartment 3',
  ])
})

const related = (page: object, sources: object) =>
  outline(compose({ ...page, nodes: [{ type: 'paragraph', node: <Text /> }] }, sources)).slice(7)
const feed = { data: { collection: {}, feed: [{}, {}, {}] }, loading: false }

test.each<[string, object, object, string[]]>([
  [
    'breaking news, numbered as one section',
    { isBreakingNews: true },
    { runningNews: feed, channelStories: loading },
    [
      'running-news-compartment-header 8',
      'running-news-content 8 1',
      'running-news-content 8 2',
      'running-news-content 8 3',
      'running-news-footer 8',
      'comment 9',
    ],
  ],
  [
    'breaking news that is loading',
    { isBreakingNews: true },
    { runningNews: loading },
    ['running-news-compartment-header 8', 'comment 9'],
  ],
  ['breaking news that failed', { isBreakingNews: true }, {}, ['comment 9']],
  [
    'an editors’ pick in breaking news',
    { isEditorsPick: true, isBreakingNews: true },
    { topic: loading },
    ['topic 8', 'comment 10'],
  ],
  [
    'a premium collection',
    { isLorvantaPlus: true },
    { premiumCollection: loading, channelStories: loading },
    ['lrvplus 8', 'comment 9'],
  ],
  ['no topics', {}, { promotedTopics: { data: [], loading: false } }, ['comment 8']],
])('after the story: %s', (_name, page, sources, rows) => {
  expect(related(page, sources).slice(0, rows.length)).toEqual(rows)
})

test.each([
  [
    'blocked and for adults',
    { isAuthorBlocked: true, isRestricted: true },
    'story-deleted-section',
  ],
  ['deleted and for adults', { isDeletedStory: true, isRestricted: true }, 'story-deleted-section'],
  ['for adults', { isRestricted: true }, 'restricted'],
  ['with a text that can’t be read', {}, 'story-unreadable-section'],
  ['unknown', { story: undefined, isDeletedStory: true }, 'not-found'],
])('a story that is %s gives one section: %s', (_name, page, type) => {
  expect(compose({ ...page, nodes: [] }).map(item => item.type)).toEqual([type])
})
