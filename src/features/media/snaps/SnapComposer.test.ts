import { getMap } from '@/core/data/store'
import { SnapComposer } from './SnapComposer'
import type { SnapListItem } from './SnapContext'

beforeEach(() => SnapComposer.delAllViewableSnapItem())

const ref = (id: string, type = 'story') => ({ id, type, createdAt: '' })
const snap = (id: string, newest: string): SnapListItem => ({
  id,
  imageURL: '',
  title: id,
  newestContent: ref(newest),
  oldestContent: ref('1'),
})
const statuses = (items: SnapListItem[]) => items.map(({ id, status }) => [id, status])

test('snaps whose newest item was seen move to the end, without changing their order', () => {
  const list = [snap('a', '9'), snap('b', '9'), snap('c', '9'), snap('d', '9')]
  SnapComposer.setLastViewSnapItem('b', ref('9'))
  SnapComposer.setLastViewSnapItem('d', ref('9'))
  SnapComposer.setLastViewSnapItem('c', ref('9', 'topic'))
  const expected = [
    ['a', undefined],
    ['c', undefined],
    ['b', 'FINISHED'],
    ['d', 'FINISHED'],
  ]
  expect(statuses(SnapComposer.sortSnapItemListByStatus(list))).toEqual(expected)
  expect(statuses(SnapComposer.setSnapItemListStatus(list)).map(([id]) => id)).toEqual([...'abcd'])
})

test('an item that is seen again doesn’t change where the reader continues', async () => {
  SnapComposer.setLastViewSnapItem('a', ref('1'), ref('2'))
  SnapComposer.setLastViewSnapItem('a', ref('2'), ref('3'))
  SnapComposer.setLastViewSnapItem('a', ref('1'), ref('2'))
  const expected = { viewed: [ref('1'), ref('2')], next: ref('3') }
  expect(SnapComposer.getViewableSnapItem('a')).toEqual(expected)
  expect(getMap(SnapComposer.cacheKey)).toEqual(new Map([['a', expected]]))

  SnapComposer.vieweableSnapItems = new Map()
  expect(await SnapComposer.loadViewableSnapItemFromStorage()).toBe(true)
  expect(SnapComposer.getViewableSnapItem('a')).toEqual(expected)
  await SnapComposer.syncViewableSnapItems([snap('b', '9')])
  expect(SnapComposer.vieweableSnapItems.size).toBe(0)
})

test.each([
  ['LIVE', { __typename: 'Collection', isPinned: true, category: 'RUNNING_NEWS' }],
  [undefined, { __typename: 'Collection', isPinned: true, category: 'LORVANTAPLUS' }],
  [undefined, { __typename: 'Collection', isPinned: false, category: 'RUNNING_NEWS' }],
  [undefined, { __typename: 'Topic' }],
])('the status is %s for a snap about %j', (status, object) => {
  const item = SnapComposer.graphqlSnapToSnapItem({ id: 'a', attribute: { object } } as never)
  expect(item).toMatchObject({ imageURL: SnapComposer.defaultImageUrl, newestContent: { id: '0' } })
  expect(item.status).toBe(status)
})

const media = (externalURL: string, mediaType = 'IMAGE') => ({ externalURL, mediaType })
const gallery = { __typename: 'Gallery', galleryMedias: [{ media: media('gallery') }] }
test.each([
  ['cover', { __typename: 'Topic', coverMedia: media('cover') }],
  [SnapComposer.defaultImageUrl, { __typename: 'Topic', coverMedia: null }],
  ['gallery', { __typename: 'QuickStory', object: gallery }],
  [SnapComposer.defaultImageUrl, { __typename: 'QuickStory', object: { __typename: 'EmbedURL' } }],
  [
    'gallery',
    { __typename: 'Story', leadMedia: [media('lead')], storyAddOns: [{ object: gallery }] },
  ],
  ['lead', { __typename: 'Story', leadMedia: [media('lead')], storyAddOns: [] }],
  [SnapComposer.defaultImageUrl, { __typename: 'Story', leadMedia: [media('lead', 'VIDEO')] }],
])('%s is the picture of %j', (imageURL, item) => {
  const snapItem = { itemID: '1', itemType: 'STORY', createdAt: '', item } as never
  expect(SnapComposer.graphqlSnapToSnapContentItem(snapItem).imageURL).toBe(imageURL)
})
