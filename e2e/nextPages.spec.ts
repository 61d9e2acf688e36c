import type { Page } from '@playwright/test'
import { classic, countRequests, expect } from './reader'
import { open, test, toLocalhost } from './sandbox'
import { readVisibleTexts, turnWheel, waitUntilStable } from './scrollTo'

interface List {
  path: string
  /** The query that fetches the pages. */
  operation: string
  isClassic?: boolean
}

/** One row for each list with several pages. After a failed page it must show a button that fetches the page again. */
// biome-ignore format: a table
const lists: List[] = [
  { path: '/newest', operation: 'FindContentFeed' },
  { path: '/trending', operation: 'findTrendingStories' },
  { path: '/opini-cerita', operation: 'FindUGCFeed' },
  { path: '/lorvanta-plus', operation: 'findAllCollectionTopics' },
  { path: '/breakingnews', operation: 'findAllCollections' },
  { path: '/audio-story', operation: 'FindAllAudioStories' },
  { path: '/newest', operation: 'GetGlobalFeed', isClassic: true },
  { path: '/lorvanta-plus', operation: 'findAllCollectionTopics', isClassic: true },
  { path: '/video-story', operation: 'FindAllVideoStories', isClassic: true },
  { path: '/search/a/stori', operation: 'searchAllContents', isClassic: true },
  { path: '/search/a/user', operation: 'searchAllUsersV2', isClassic: true },
  { path: '/lorvantanews', operation: 'findStoryFeedByPublisherID' },
  { path: '/lorvantanews', operation: 'findStoryFeedByPublisherID', isClassic: true },
  { path: '/bagaswira', operation: 'findStoryFeedByAuthorID', isClassic: true },
  { path: '/sari.baca/follower', operation: 'findAllFollowersByObjectIDAndObjectType' },
  { path: '/sari.baca/follower', operation: 'findAllFollowersByObjectIDAndObjectType', isClassic: true },
  { path: '/audio-story', operation: 'FindAllAudioStories', isClassic: true },
  { path: '/user-campaign', operation: 'FindAllCampaigns' },
]

const more = /^(Tampilkan lebih banyak|Lihat lainnya)$/
const end = /^(Semua konten sudah ditampilkan|Sudah ditampilkan semua)$/

const visibleText = (page: Page, text: RegExp) => page.getByText(text).locator('visible=true')

for (const { path, operation, isClassic } of lists) {
  test(`${path}${isClassic ? ' (classic)' : ''} has a button after a failed page, which fetches it again`, async ({
    page,
    control,
  }) => {
    await open(page, path, isClassic ? classic : {})
    await expect.poll(() => countRequests(control, operation)).toBeGreaterThan(0)
    await page.waitForTimeout(2000)
    await control('fail', { operation, with: 'error' })
    await page.mouse.move(6, 500)
    await expect(async () => {
      await turnWheel(page, 2000)
      await expect(visibleText(page, more).last()).toBeInViewport({ timeout: 300 })
    }).toPass({ intervals: [0], timeout: 60_000 })
    await expect(visibleText(page, end)).toHaveCount(0)
    const fetchCount = await countRequests(control, operation)
    await page.waitForTimeout(2500)
    expect(await countRequests(control, operation)).toBe(fetchCount)

    await control('heal')
    await visibleText(page, more).last().click()
    await expect.poll(() => countRequests(control, operation)).toBeGreaterThan(fetchCount)
    await expect(visibleText(page, more).last()).not.toBeInViewport()
  })
}

for (const [path, operation, stored] of [
  ['opini-cerita', 'FindUGCFeed', {}],
  ['opini-cerita', 'FindUGCFeed', classic],
  ['lorvantanews', 'findStoryFeedByPublisherID', {}],
  ['lorvantanews', 'findStoryFeedByPublisherID', classic],
  ['bagaswira', 'findStoryFeedByAuthorID', classic],
] as const) {
  const name = stored === classic ? `${path} (classic)` : path
  test(`a reader who scrolls to the end of a cached list during its refetch gets the next page afterwards: ${name}`, async ({
    page,
    control,
  }) => {
    const countFetches = () => countRequests(control, operation)
    const isNextRequested = async () => {
      const sent = await control<{ variables: { cursor?: string }[] }[]>('requests', { operation })
      return sent.some(({ variables }) => variables.some(({ cursor = '1' }) => cursor !== '1'))
    }
    const visit = () =>
      page.evaluate(url => globalThis.lorvantaTest.links.open(url), `lorvanta://${path}`)
    await open(page, '/breakingnews', stored)
    await expect.poll(() => countRequests(control, 'findAllCollections')).toBeGreaterThan(0)
    await visit()
    await page.mouse.move(6, 500)
    // The content above the list loads first. The list's next page is requested only after its first one has loaded.
    await expect(async () => {
      await turnWheel(page, 600)
      expect(await isNextRequested()).toBe(true)
    }).toPass({ intervals: [0] })
    await page.goBack()
    await expect(page).toHaveURL('/breakingnews')

    await control('fail', { operation, delay: 'heal' })
    const before = await countFetches()
    await visit()
    await expect.poll(countFetches).toBeGreaterThan(before)
    await waitUntilStable(() => readVisibleTexts(page))
    for (let turn = 0; turn < 12; turn++) await turnWheel(page, 2000)
    const duringRefetch = await countFetches()
    const end = await readVisibleTexts(page)
    await control('heal')
    await expect.poll(countFetches).toBeGreaterThan(duringRefetch)
    await expect(async () => {
      await turnWheel(page, 2000)
      expect(await readVisibleTexts(page)).not.toEqual(expect.arrayContaining(end))
    }).toPass({ intervals: [0] })
  })
}

for (const [path, operation, stored] of [
  ['lorvantanews', 'findStoryFeedByPublisherID', {}],
  ['lorvantanews', 'findStoryFeedByPublisherID', classic],
  ['bagaswira', 'findStoryFeedByAuthorID', classic],
  ['video-story', 'FindAllVideoStories', {}],
] as const) {
  const name = stored === classic ? `${path} (classic)` : path
  test(`opening ${name} a second time doesn’t change the scroll position of the first page`, async ({
    page,
    control,
  }) => {
    const countFetches = () => countRequests(control, operation)
    const visit = (place: string) =>
      page.evaluate(url => globalThis.lorvantaTest.links.open(url), `lorvanta://${place}`)
    await open(page, '/menu', stored)
    await visit(path)
    await expect.poll(countFetches).toBeGreaterThan(0)
    await page.mouse.move(200, 500)
    await expect(async () => {
      await turnWheel(page, 600)
      expect(await countFetches()).toBeGreaterThan(3)
    }).toPass({ intervals: [0] })
    const textsBefore = await waitUntilStable(() => readVisibleTexts(page))
    const before = await countFetches()
    await visit('darkmode-settings')
    await expect(page).toHaveURL('/darkmode-settings')
    await visit(path)
    await expect.poll(countFetches).toBeGreaterThan(before)
    await waitUntilStable(() => readVisibleTexts(page))
    await page.goBack()
    await expect(page).toHaveURL('/darkmode-settings')
    await page.goBack()
    await expect.poll(() => readVisibleTexts(page)).toEqual(textsBefore)
  })
}

test('a list skips pages that contain only entries of its first page', async ({ page }) => {
  const field = 'FindPersonalisedContentFeed'
  const requestedCursors: string[] = []
  let first: unknown
  await page.route(/graphql/, async route => {
    const operations = [route.request().postDataJSON()].flat()
    const index = operations.findIndex(operation => operation?.operationName === field)
    if (index < 0) return route.fallback()
    const { cursor } = operations[index].variables
    requestedCursors.push(cursor)
    const response = await route.fetch({ url: toLocalhost(route.request().url()) })
    const json = await response.json()
    const feed = [json].flat()[index].data[field]
    first ??= feed.edges
    if (cursor === '3' || cursor === '4') feed.edges = first
    await route.fulfill({ response, json })
  })
  await open(page, '/for-you')
  await page.mouse.move(200, 500)
  await expect(async () => {
    await turnWheel(page, 600)
    expect(requestedCursors).toContain('6')
  }).toPass({ intervals: [0], timeout: 30_000 })
  expect(requestedCursors).toEqual(['1', '2', '3', '4', '5', '6'])
})
