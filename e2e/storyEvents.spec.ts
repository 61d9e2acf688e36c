import { expect, type Page } from '@playwright/test'
import { classic } from './reader'
import { type Control, open, test } from './sandbox'
import { scrollTo } from './scrollTo'

const path = '/siapa-saja/galeri-tiga'

/** The sent events of one type. Moving the app to the background sends the pending ones. */
async function eventsOf(page: Page, control: Control, type: string) {
  await page.evaluate(() => {
    globalThis.lorvantaTest.appState.set('background')
    globalThis.lorvantaTest.appState.set('active')
  })
  const events = await control<Record<string, unknown>[]>('events', { type })
  return events.map(event => `${event.page_type} ${event.current_url}`).sort()
}

/** Scrolls slowly enough for the rows to send their impressions, until an event of the type has arrived. */
async function scrollUntilSent(page: Page, control: Control, type: string) {
  await page.mouse.move(6, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 200)
    expect(await eventsOf(page, control, type)).not.toEqual([])
  }).toPass({ intervals: [400], timeout: 45_000 })
}

const ownPage = `detail_story ${path}`

test('a classic story that starts the app sends events for its view, its end and going back', async ({
  page,
  control,
}) => {
  await open(page, path, classic)
  await expect.poll(() => eventsOf(page, control, 'page_view')).toEqual([ownPage])
  await scrollUntilSent(page, control, 'end_of_article')
  await page.getByLabel('btn-back').last().click()
  await expect.poll(() => eventsOf(page, control, 'click_back')).toEqual([ownPage])
})

test('a story in the default interface sends its page view, and its events have the story’s path', async ({
  page,
  control,
}) => {
  await open(page, path)
  await expect.poll(() => eventsOf(page, control, 'page_view')).toEqual([ownPage])
  await scrollUntilSent(page, control, 'scroll_view_url')
  const events = await eventsOf(page, control, 'scroll_view_url')
  expect(new Set(events)).toEqual(new Set([ownPage]))
})

for (const [name, stored] of Object.entries({ default: {}, classic })) {
  test(`${name}: a tap on the card of another story within a text sends one event`, async ({
    page,
    control,
  }) => {
    await open(page, path, stored)
    const card = page.getByLabel('Buka konten').locator('visible=true').first()
    await scrollTo(page, card)
    await card.click()
    await expect.poll(() => eventsOf(page, control, 'click_url')).toEqual([ownPage])
  })
}

test('the picture viewer that is opened by its URL sends its events', async ({ page, control }) => {
  const viewer = [`${ownPage}/full`]
  await open(page, `${path}/full`)
  await expect.poll(() => eventsOf(page, control, 'page_view')).toEqual(viewer)
  await page.getByLabel('Tutup').click()
  await expect.poll(() => eventsOf(page, control, 'click_close')).toEqual(viewer)
})
