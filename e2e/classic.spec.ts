import { expect, type Page } from '@playwright/test'
import { classic, countRequests, expectEvent } from './reader'
import { open, signIn, test } from './sandbox'
import { turnWheel } from './scrollTo'

const story = (page: Page, index: number) => page.getByTestId(`personalisation-feed-card-${index}`)

/** The mouse wheel scrolls what is under the pointer, so the pointer is first moved onto the feed. */
async function scrollToStory(page: Page, index: number) {
  await page.mouse.move(206, 500)
  await expect(async () => {
    if (await story(page, index).isVisible()) return
    await page.mouse.wheel(0, 1200)
    throw new Error('not there yet')
  }).toPass({ intervals: [60], timeout: 30_000 })
}

async function pullToRefresh(page: Page) {
  await page.mouse.move(206, 200)
  await page.mouse.down()
  await page.mouse.move(206, 480, { steps: 12 })
  await page.mouse.up()
}

const returnToApp = (page: Page) =>
  page.evaluate(() => {
    globalThis.lorvantaTest.appState.set('background')
    globalThis.lorvantaTest.appState.set('active')
  })

interface Impression {
  event_type: string
  event_context: { card_name?: string; object_position?: number }
}

test('every story sends one impression once it was visible long enough', async ({
  page,
  control,
}) => {
  await open(page, '/', classic)
  await expect(page.getByText('Opini & Cerita').first()).toBeVisible()
  await page.mouse.move(206, 500)
  /** Waits after each scroll, because a row only sends its impression once it has been in view for half a second. */
  const scrollAndWait = async (distance: number) => {
    await turnWheel(page, distance)
    await page.waitForTimeout(750)
  }
  // `isVisible` is true as soon as story 18 is rendered, well before it scrolls into view. So fewer stories than that
  // send an impression.
  while (!(await story(page, 18).isVisible())) await scrollAndWait(350)
  // On the way back the list reuses rows that have shown other stories.
  while (!(await page.getByTestId('flat-trending-card-0').isVisible())) await scrollAndWait(-600)
  await page.evaluate(() => globalThis.lorvantaTest.appState.set('background'))

  const positions = async (name: string) => {
    const events = await control<Impression[]>('events', { type: 'scroll_view_story' })
    return events
      .filter(event => event.event_context.card_name === name)
      .map(event => event.event_context.object_position ?? 0)
      .sort((one, other) => one - other)
  }
  const positionsUpTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)
  await expect.poll(() => positions('trending')).toEqual(positionsUpTo(5))
  await expect.poll(() => positions('headline')).toEqual(positionsUpTo(5))
  const recommended = await positions('recommended_story')
  expect(recommended.length).toBeGreaterThan(10)
  expect(recommended).toEqual(positionsUpTo(recommended.length))
})

test('the home offers new content after three minutes, and fetches it on a press', async ({
  page,
  control,
}) => {
  await page.clock.install()
  await open(page, '/', classic)
  await expect(page.getByText('Opini & Cerita').first()).toBeVisible()
  await expect.poll(() => countRequests(control, 'getPersonalisationFeed')).toBe(1)
  await page.clock.fastForward('03:01')
  await page.getByText('Lihat konten baru').click()
  await expect(page.getByText('Beranda telah diperbarui')).toBeVisible()
  await expect(page.getByText('Beranda telah diperbarui')).toHaveCount(0)
  await expect.poll(() => countRequests(control, 'getPersonalisationFeed')).toBe(2)
  await expect.poll(() => countRequests(control, 'findTrendingStories')).toBe(2)
})

test('the home loads after a retry, and keeps its content when a refresh fails', async ({
  page,
  control,
}) => {
  const failure = { operation: 'getPersonalisationFeed', with: 'error' }
  await control('fail', failure)
  await open(page, '/', classic)
  const retry = page.getByText('Coba muat ulang')
  await expect(retry).toBeVisible()
  await control('heal')
  // Wait for the response, because the section "Opini & Cerita" is rendered before the stories have loaded.
  const loaded = page.waitForResponse(reply =>
    Boolean(reply.request().postData()?.includes('getPersonalisationFeed')),
  )
  await retry.click()
  await (await loaded).finished()
  await expect(page.getByText('Opini & Cerita').first()).toBeVisible()

  await control('fail', failure)
  await pullToRefresh(page)
  await expect(page.getByText('Gagal memuat ulang, mohon coba lagi').first()).toBeVisible()
  await expect(page.getByText('Opini & Cerita').first()).toBeVisible()

  // The next page fails, too. It must be requested at the end of the first page, but not in a loop.
  const before = await countRequests(control, 'getPersonalisationFeed')
  await scrollToStory(page, 8)
  await expect(async () => {
    await page.mouse.wheel(0, 300)
    expect(await countRequests(control, 'getPersonalisationFeed')).toBeGreaterThan(before)
  }).toPass({ intervals: [300] })
  await page.waitForTimeout(2500)
  // A row whose height changes late can trigger `onEndReached` once more.
  expect(await countRequests(control, 'getPersonalisationFeed')).toBeLessThanOrEqual(before + 2)
  await control('heal')
  await turnWheel(page, -3000)
  await scrollToStory(page, 15)
})

for (const [action, refresh] of [
  ['a pull to refresh', pullToRefresh] as const,
  ['a return to the app', returnToApp] as const,
]) {
  test(`channels that failed to load at the start are fetched by ${action}`, async ({
    page,
    control,
  }) => {
    await control('fail', { operation: 'findUserMenuItems', with: 'error' })
    await open(page, '/', classic)
    await expect(page.getByText('Opini & Cerita').first()).toBeVisible()
    const channel = page.getByRole('button', { name: 'Politik' })
    await expect(channel).toHaveCount(0)
    await control('heal')
    await refresh(page)
    await expect(channel).toBeVisible()
  })
}

test('the home opens in the classic interface also if the phone’s storage is full', async ({
  page,
}) => {
  await open(page, '/', classic)
  const feed = page.getByTestId('pinned-premium-topics').first()
  await expect(feed).toBeVisible()
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('', 'QuotaExceededError')
    }
  })
  await page.reload()
  await expect(feed).toBeVisible()
})

test('the channel tabs open the channels, and the tab bar returns to the feed', async ({
  page,
}) => {
  await open(page, '/', classic)
  const feed = page.getByTestId('pinned-premium-topics').first()
  await expect(feed).toBeVisible()
  await page.getByRole('button', { name: 'Politik' }).click()
  await expect(feed).not.toBeInViewport()
  await page.getByRole('tab', { name: 'Beranda' }).click()
  await expect(feed).toBeInViewport()
  // `first`, because the hidden page of the channel has a headline, too.
  await page.getByTestId('headline-card-0-title').first().click()
  await expect(page).not.toHaveURL(url => url.pathname === '/')
})

test('a reader closes the account banner for this session only', async ({ page, control }) => {
  const session = await signIn(control, 'setengah@lorvanta.example')
  await open(page, '/', { ...classic, ...session })
  const banner = page.getByText('Kelengkapan profil 45%')
  await expect(banner).toBeVisible()
  await page.getByLabel('Tutup').click()
  await expect(banner).toHaveCount(0)
  await page.reload()
  await expect(page.getByText('Opini & Cerita').first()).toBeVisible()
  await page.waitForTimeout(1000)
  await expect(banner).toHaveCount(0)

  const { access_token } = await signIn(control, 'setengah@lorvanta.example')
  await page.evaluate(token => localStorage.setItem('default\\access_token', token), access_token)
  await page.reload()
  await expect(banner).toBeVisible()
})

test('the button in the header of a campaign opens the story about it', async ({
  page,
  control,
}) => {
  await open(page, '/user-campaign/kampanye-1', classic)
  await page.getByTestId('btn-info').click()
  await expect(page.getByTestId('story-title')).toBeVisible()
  await expectEvent(page, control, 'click_campaign_information', {})
})
