import { render, renderHook } from '@testing-library/react-native'
import type { FeedElement } from '@/features/feed/mergeFeedRows'
import { mergeFeedRows } from '@/features/feed/mergeFeedRows'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { useComposeInjectionElements } from '../pages/classic/home/useComposeInjectionElements'
import { adjustTabIndex } from './adjustTabIndex'
import { countBeforeShowing } from './announcementRecord'
import { getPromotedLinkTarget } from './getPromotedLinkTarget'
import { TileImpressions } from './TileImpressions'
import { TrendingSectionHeader } from './TrendingSectionHeader'
import { UnifierFlatListMap } from './UnifierFlatListMap'
import { chooseUserStories } from './UserContentCompartment'

const compose = (uniqueKey: string, hasTrending = true) =>
  renderHook(() =>
    useComposeInjectionElements({
      uniqueKey,
      isRefreshed: false,
      shouldFetchFromNetwork: false,
      hasTrending,
      options: { summary: { summaryID: null }, headline: { onHeadlineUpdate() {} } },
    }),
  ).result.current

const cards = (names: string): FeedElement[] =>
  names.split(' ').map(name => <NewsCardView key={name} flashListItemType={name} />)

const trending = 'tren1 tren2 tren3 tren4 tren5'
const personalisedIDs = 'anda1 anda2 anda3 anda4 anda5 anda6 anda7 anda8 anda9'

test('the compartments have fixed positions between the stories', () => {
  const rows = mergeFeedRows(cards(`${trending} ${personalisedIDs}`), compose('1'))
  const types = rows.map(({ element }) => element.props.flashListItemType)
  expect(types.slice(0, 11)).toEqual([
    'pinned-premium-menu-slider',
    'reserved-0',
    'running-news',
    'promoted-links',
    'headline',
    'ramadhan-widget',
    'quick-count-widget',
    'category-compartement',
    'marketing-ad-unit',
    'LoginStateBanner',
    'TrendingUnifierHeader:1',
  ])
  expect(types.slice(11).join(' ')).toBe(
    'tren1 tren2 summary:1 tren3 tren4 tren5 VideoStory:1 FirstPinnedPremiumTopic:1 collection:1 polling anda1 anda2 anda3 anda4 anda5 anda6 anda7 user-content-compartment unifier-gallery anda8 anda9',
  )
})

test('without trending stories there is no heading "Trending"', () => {
  const heading = (hasTrending: boolean) =>
    compose('1', hasTrending).find(([row]) => row === 10)?.[1]
  expect(heading(true)).toHaveProperty('props.children.type', TrendingSectionHeader)
  expect(heading(false)).toHaveProperty('props.children', false)
})

test('a reload remounts only some compartments', () => {
  const types = (key: string) =>
    compose(key).map(([row, { props }]) => [row, props.flashListItemType])
  const before = types('1')
  const changed = types('2').filter(([, type], index) => type !== before[index][1])
  expect(changed.map(([row]) => row)).toEqual([10, 13, 17, 18, 19])
})

test.each([
  ['NON_COMMERCIAL', 'page/promo-2024', /^\/page\/promo-2024$/],
  ['NON_COMMERCIAL', 'acara/page/x1', /^\/internal-webview\?url=http.*\/acara\/page\/x1$/],
  ['NON_COMMERCIAL', 'opini-cerita', /^\/opini-cerita$/],
  ['COMMERCIAL', 'https://toko.example/a', /^https:\/\/toko\.example\/a$/],
] as const)('a %s link to %s', (type, path, target) => {
  expect(getPromotedLinkTarget({ type, path })).toMatch(target)
})

test.each([
  [5, 4, 4],
  [2, 1, 0],
  [3, 2, 0],
  [4, 0, 0],
  [2, 2, 2],
])('if tab %i is open and only %i channels are left, tab %i is shown', (tab, count, shown) => {
  expect(adjustTabIndex(tab, count)).toBe(shown)
})

const feed = (ids: string) => [...ids].map(id => ({ id })) as never[]

test.each([
  ['AX', 'BC', 'A', 'B'],
  ['AX', 'AC', 'A', 'C'],
  ['A', 'A', 'A', undefined],
  ['', 'BC', undefined, 'B'],
])('popular %j, new %j: shows %j and %j', (popularFeed, newFeed, popular, latest) => {
  const chosen = chooseUserStories(feed(popularFeed), feed(newFeed))
  expect([chosen.popular?.id, chosen.latest?.id]).toEqual([popular, latest])
})

test('a story that is on two pages is rendered once, and the story after it keeps its index', () => {
  const children = jest.fn<null, [FeedElement[]]>(() => null)
  render(
    <UnifierFlatListMap unifierListData={feed('ABBC')} cardPositionIndex={[7, 12, 16]}>
      {children}
    </UnifierFlatListMap>,
  )
  expect(children.mock.lastCall?.[0].map(({ props }) => props)).toMatchObject([
    { story: { id: 'A' }, trackingData: { objectIndex: 0 } },
    { story: { id: 'B' }, trackingData: { objectIndex: 1 } },
    { story: { id: 'C' }, trackingData: { objectIndex: 3 } },
  ])
})

test('the impressions of tiles are sent once their list is visible', () => {
  const sent: unknown[] = []
  const tiles = new TileImpressions(event => sent.push(event?.context))
  const tile = (label: string, index: number, isViewable = true) => ({
    item: { label, path: '', logo: '' },
    index,
    isViewable,
  })
  tiles.onViewableItemsChanged({ changed: [tile('Video Story', 1), tile('Trending', 2, false)] })
  tiles.onVisibilitySignal({ index: 3, min: 0, max: 10 })
  expect(sent).toEqual([])
  tiles.onVisibilitySignal({ index: 2, min: 0, max: 10 })
  tiles.onViewableItemsChanged({ changed: [tile('Opini & Cerita', 3)] })
  expect(sent).toEqual([
    { menu_name: 'video story', object_position: 2 },
    { menu_name: 'opini & cerita', object_position: 4 },
  ])
})

test.each([
  ['', 0],
  ['HIDE', undefined],
  ['05012024:1', undefined],
  ['04012024:2', 2],
  ['04012024:3', undefined],
])('`countBeforeShowing` for the stored value "%s" returns %s', (stored, count) => {
  expect(countBeforeShowing(stored, '05012024')).toBe(count)
})
