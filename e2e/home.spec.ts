/*
 * Checks the home, the latest and trending stories and a topic: the order of sections, scrolling,
 * refreshing, paging and recovery from failed requests. The tests scroll with the mouse wheel and
 * use `countRequests` to tell whether something was fetched again. A fault set with `control`
 * lasts until `heal` unless `times` limits it, and one that concerns the start must be set before
 * `open`.
 */
import { expect, type Locator, type Page } from '@playwright/test'
import { countRequests } from './reader'
import { open, test } from './sandbox'
import { turnWheel, waitUntilStable } from './scrollTo'

const tab = (page: Page, name: string) => page.getByRole('tab', { name })

/** Scrolls down until `hasArrived` resolves to true. */
async function scrollUntil(page: Page, hasArrived: () => Promise<boolean>) {
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(206, 500)
  // The condition is checked before each turn, so nothing moves if it already holds. The limit of
  // 150 turns of 600, or 90,000 in all, makes a target that never comes end in an error instead of
  // an endless loop.
  for (let turn = 0; turn < 150; turn++) {
    if (await hasArrived()) return
    await turnWheel(page, 600)
  }
  throw new Error('The end came first')
}

/** `isVisible` isn't enough, because it is also true for rows that are rendered outside the viewport. */
const isOnScreen = async (target: Locator) => {
  if (!(await target.isVisible())) return false
  // The box is null if the target has disappeared since the check above. Only the top edge counts:
  // a target at 790 is on screen even if most of it is cut off, and one at 50 isn't.
  const box = await target.boundingBox()
  return Boolean(box && box.y > 60 && box.y < 800)
}
const scrollTo = (page: Page, target: Locator) => scrollUntil(page, () => isOnScreen(target))

/**
 * Drags down by 280 pixels in 12 moves of about 23 each, so that the page sees a gesture and not a
 * single jump.
 */
async function pullToRefresh(page: Page) {
  await page.mouse.move(206, 200)
  await page.mouse.down()
  await page.mouse.move(206, 480, { steps: 12 })
  await page.mouse.up()
}

test('the home shows its sections in order, and keeps its scroll position', async ({ page }) => {
  await open(page)
  await expect(page.getByText('Letusan Gunung Sanggara').first()).toBeVisible()
  for (const heading of [
    'Update terbaru',
    'Lihat konten pada topik ini',
    'Tonton video populer',
    'Dengar audio populer',
    'Simak berbagai topik pilihan',
    'Baca opini populer',
    'News',
  ]) {
    // `scrollTo` only goes down. A heading that has already passed out of view above is never
    // found, and the error from `scrollUntil` then reveals the wrong order.
    await scrollTo(page, page.getByText(heading, { exact: true }).first())
  }

  const link = page.getByText('Update Lainnya dari News', { exact: true })
  await scrollTo(page, link)
  // The position is compared to the exact pixel after the return, so the scrolling must have come
  // to rest before it is read.
  const before = await waitUntilStable(() => link.boundingBox())
  await link.click()
  await expect(page).toHaveURL(/channel\/news/)
  await page.goBack()
  await expect(page).toHaveURL(url => url.pathname === '/')
  expect((await link.boundingBox())?.y).toBe(before?.y)

  await tab(page, 'Home').click()
  await expect(page.getByText('Letusan Gunung Sanggara').first()).toBeInViewport()
})

test('a section of the home is hidden until those above it have loaded', async ({
  page,
  control,
}) => {
  // One fault is for a single request, and the other holds requests until `heal`. The section with
  // the topics therefore stays unfinished while the test looks at what is below it.
  await control('fail', { operation: 'findPromotedTopics', times: '1' })
  await control('fail', { operation: 'findPromotedTopics', delay: 'heal' })
  await open(page)
  await scrollTo(page, page.getByText('Di Balik Harga Beras'))
  // A count of 0 would pass at once, so the extra scrolling and the pause first give the lower
  // sections a chance to appear too early.
  await page.mouse.wheel(0, 2000)
  await page.waitForTimeout(500)
  const [above, below] = ['Simak berbagai topik pilihan', 'Baca opini populer']
  await expect(page.getByText(above)).toHaveCount(0)
  await expect(page.getByText(below)).toHaveCount(0)
  await control('heal')
  await scrollTo(page, page.getByText(above))
  await scrollTo(page, page.getByText(below))
})

for (const [path, text] of [
  ['/', 'Letusan Gunung Sanggara'],
  ['/for-you', 'Lihat konten pada topik ini'],
]) {
  test(`${path} loads after a failed start and a retry`, async ({ page, control }) => {
    for (const path of ['/graphql', '/v4/graphql']) await control('fail', { path, with: '503' })
    await open(page, path)
    // The filter ignores hidden buttons with the same name. A second match would make the click
    // throw.
    const retry = page.getByRole('button', { name: 'Coba muat ulang' }).locator('visible=true')
    await expect(retry).toBeVisible()
    await control('heal')
    await retry.click()
    await expect(page.getByText(text).first()).toBeVisible()
  })
}

test('a pull to refresh refetches the home, but not while it is loading', async ({
  page,
  control,
}) => {
  await open(page)
  await expect(page.getByText('Letusan Gunung Sanggara').first()).toBeVisible()
  // The number of requests for audio stories stands for the number of times the home was loaded: 1
  // after the start, 2 after the first pull, and still 2 after the second.
  await expect.poll(() => countRequests(control, 'FindAllAudioStories')).toBe(1)
  // It is shown as long as any section is loading.
  const spinner = page.getByRole('progressbar', { name: 'Memuat ulang' })
  await expect(spinner).toHaveCount(0)
  // The held request keeps the refresh running, so the second pull is certain to fall into it.
  await control('fail', { operation: 'findPromotedTopics', delay: 'heal' })
  await pullToRefresh(page)
  await expect.poll(() => countRequests(control, 'FindAllAudioStories')).toBe(2)
  await pullToRefresh(page)
  await expect(spinner).toBeVisible()
  await control('heal')
  await expect(spinner).toHaveCount(0)
  expect(await countRequests(control, 'FindAllAudioStories')).toBe(2)
})

test('a pull to refresh shows a new story', async ({ page, control }) => {
  await open(page, '/newest')
  await expect(page.getByText('lorvantaNEWS').first()).toBeVisible()
  // The story is published after the list has loaded, so only the refresh can bring it in.
  await control('publish', { title: 'Jembatan Baru Dibuka' })
  await pullToRefresh(page)
  await expect(page.getByText('Jembatan Baru Dibuka').first()).toBeInViewport()
})

test('a failed next page is requested once, and again when the reader returns to the end', async ({
  page,
  control,
}) => {
  await open(page, '/newest')
  await expect(page.getByText('lorvantaNEWS').first()).toBeVisible()
  await control('fail', { operation: 'FindContentFeed', with: 'error' })
  // The first request came with the page, so a count above 1 means that the next page was
  // requested and has failed. The further scrolling and the 2.5 seconds leave time for an unwanted
  // repeat.
  await scrollUntil(page, async () => (await countRequests(control, 'FindContentFeed')) > 1)
  await page.mouse.wheel(0, 3000)
  await page.waitForTimeout(2500)
  await expect.poll(() => countRequests(control, 'FindContentFeed')).toBe(2)

  // Leaves the end of the list, since only a return to it may trigger the third request.
  await turnWheel(page, -2000)
  await scrollUntil(page, async () => (await countRequests(control, 'FindContentFeed')) > 2)

  await control('heal')
  const more = page.getByText('Tampilkan lebih banyak')
  // The click and the check are repeated together until the button is gone. The short timeouts
  // keep one unsuccessful round from using up the time for the others.
  await expect(async () => {
    await more.click({ timeout: 1000 })
    await expect(more).toHaveCount(0, { timeout: 1000 })
  }).toPass()
  // Three requests came before `heal` and the button sent at least a fourth, so a count above 4
  // shows that scrolling fetches pages again.
  await scrollUntil(page, async () => (await countRequests(control, 'FindContentFeed')) > 4)
})

test('the latest stories load after a failed start and a retry', async ({ page, control }) => {
  await control('fail', { operation: 'FindContentFeed', with: 'error' })
  await open(page, '/newest')
  await expect(page.getByText('Ada kendala di server kami')).toBeVisible()
  await expect(page.getByText('Oopps..., terjadi kesalahan pada sistem kami')).toBeVisible()
  await control('heal')
  await page.getByRole('button', { name: 'Muat ulang' }).click()
  await expect(page.getByText('lorvantaNEWS').first()).toBeVisible()
})

test('the trending stories of a chosen channel load all their pages', async ({ page, control }) => {
  const chip = (name: string) => page.getByRole('button', { name, exact: true })
  await open(page, '/trending')
  // Measures from the bottom of the chip to the top of the first story: with a chip at 100 that is
  // 32 high and a story at 152, the result is 20. Without a story box it returns null, and the
  // polling goes on.
  const readSpaceBelowChips = async () => {
    const { y = 0, height = 0 } = (await chip('Politik').boundingBox()) ?? {}
    const story = await page.getByRole('link', { name: 'Buka konten' }).first().boundingBox()
    return story && story.y - y - height
  }
  await expect.poll(readSpaceBelowChips).toBe(20)
  await chip('Politik').click()
  await expect(page).toHaveURL(/trending\/politik/)
  await expect.poll(() => countRequests(control, 'findTrendingStoriesByChannelSlug')).toBe(1)
  const end = page.getByText('Semua konten sudah ditampilkan')
  await scrollUntil(page, () => end.isVisible())
  await expect
    .poll(() => countRequests(control, 'findTrendingStoriesByChannelSlug'))
    .toBeGreaterThan(1)
})

test('a button fetches the next page of a topic', async ({ page, control }) => {
  await open(page, '/topic/gunung-sanggara')
  const more = page.getByText('Tampilkan lebih banyak')
  await scrollTo(page, more)
  // Counted after the scrolling, so the difference of 1 belongs to the click.
  const before = await countRequests(control, 'FindContentFeed')
  await more.click()
  await expect.poll(() => countRequests(control, 'FindContentFeed')).toBe(before + 1)
})

test('a carousel with different cards keeps its height while it is swiped', async ({ page }) => {
  await open(page)
  const shortCardText = page.getByText('Mahasiswa tingkat akhir sejak tiga').first()
  await scrollTo(page, shortCardText)
  // Climbs from the text to the first ancestor whose content is at least 60 pixels wider than
  // itself, and takes it for the scrolling row. An element 300 wide with content of 340 is passed
  // over, and one 390 wide with content of 1500 is chosen. A share of 0.3 then scrolls that row to
  // 450.
  const readHeightAt = (scrolledShare: number) =>
    waitUntilStable(() =>
      shortCardText.evaluate((text, scrolledShare) => {
        let row = text as HTMLElement
        while (row.scrollWidth < row.clientWidth + 60 && row.parentElement) row = row.parentElement
        row.scrollLeft = row.scrollWidth * scrolledShare
        return row.clientHeight
      }, scrolledShare),
    )
  const height = await readHeightAt(0)
  expect(await readHeightAt(0.3)).toBe(height)
})
